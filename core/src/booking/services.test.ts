import type { Service } from '#core/api/records';
import { serviceHasLegacyPackage } from './legacyPackages';
import { isSaleableService } from './services';

it.each<[string, Partial<Service>, boolean]>([
  ['for nothing', { price: 0, packages: [] }, true],
  ['without a price', { price: null, packages: [] }, false],
  ['without packages', { price: 19 }, false],
  ['that is full', { price: 19, packages: [], full: true }, false],
  ['that is full, with a word for wheelchair users', { full: true, messageUfrKelm: 'Call' }, true],
])('decides whether a train %s can be chosen', (_, service, isSaleable) => {
  expect(isSaleableService(service as Service)).toBe(isSaleable);
});

it.each([
  [['PLUS', 'NEXT'], false],
  [['PLUS', 'KELM'], true],
])('detects whether a journey in %j has a package of the former range', (families, isLegacy) => {
  const segments = families.map(productFamilyId => ({ productFamilyId }));
  expect(serviceHasLegacyPackage({ segments })).toBe(isLegacy);
});

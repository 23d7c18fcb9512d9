import type { Family, Service, ServiceType } from '#core/api/records';
import {
  aPackage,
  aService,
  aServiceSegment,
  classicSpeed,
  highSpeed,
} from '#core/booking/testing/records';
import { stateAfter } from './testing/states';
import { selectPackage, selectService, userSelection } from './userSelection';

const { selectors } = userSelection;

const chosen = (change: Partial<Service>) => stateAfter(selectService('inbound', aService(change)));

it.each([
  ['first while it has room', false, ['BENCH', 'PLUS', 'NEXT']],
  ['where it was once it is full', true, ['PLUS', 'NEXT', 'BENCH']],
])('lists the bench %s', (_, isPackageFull, order) => {
  const families: Family[] = ['PLUS', 'NEXT', 'BENCH'];
  const packages = families.map(productFamilyId => aPackage({ productFamilyId, isPackageFull }));
  const listed = selectors.selectedServicePackagesSelector('inbound')(chosen({ packages }));

  expect(listed.map(({ productFamilyId }) => productFamilyId)).toEqual(order);
});

it.each<[string, ServiceType[], object]>([
  ['no train', [], { some: false, all: false, second: false }],
  ['a slow second train', [highSpeed, classicSpeed], { some: true, all: false, second: true }],
  ['one slow train', [classicSpeed], { some: true, all: true, second: false }],
])('detects the classic speed of a journey with %s', (_, types, expected) => {
  const state = chosen({ segments: types.map(serviceType => aServiceSegment({ serviceType })) });

  expect({
    some: selectors.hasZentaSlowSelector('inbound')(state),
    all: selectors.isFullZentaSlowSelector('inbound')(state),
    second: selectors.isZentaSlowBySegmentSelector('inbound', 1)(state),
  }).toEqual(expected);
});

it('describes the chosen package of each direction apart', () => {
  const state = stateAfter(selectPackage('outbound', aPackage({ price: 19.995 }), undefined));

  expect(selectors.selectedPackageInfosSelector('outbound')(state)).toMatchObject({ price: 20 });
  expect(selectors.selectedPackageInfosSelector('inbound')(state)).toEqual({ description: [] });
});

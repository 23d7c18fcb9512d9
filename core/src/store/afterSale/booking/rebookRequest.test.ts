import type { Package } from '#core/api/records';
import { aPackage, aService, aServiceSegment, aTravelBy } from '#core/booking/testing/records';
import { toRebookRequest } from './rebookRequest';

const travel = aTravelBy(
  { serviceIdentifier: 'first', productFamilyId: 'PLUS' },
  { serviceIdentifier: 'second', productFamilyId: 'NEXT' },
);
const next = aPackage({ originalPrice: 30 });
const plus = aPackage({ productFamilyId: 'PLUS', originalPrice: 40 });
const bench = aPackage({ productFamilyId: 'BENCH', originalPrice: 20 });
const full = (offer: Package) => ({ ...offer, isPackageFull: true });

function rebook(packages: Package[], trainId?: string) {
  const segments = ['first', 'second'].map(id => aServiceSegment({ id }));
  const service = aService({ id: 'first|second', segments, packages });
  return toRebookRequest(
    { direction: 'inbound', service, partialRebookSegmentServiceIdentifier: trainId },
    { travel, passengers: [], areBothExchanged: false },
  ).services;
}

it.each([
  ["a whole journey in its first train's package", [next, plus], undefined, 'first|second', plus],
  ['one train in its own package', [plus, next], 'second', 'second', next],
  [
    'the cheapest, when its own is full',
    [full(plus), next, bench],
    undefined,
    'first|second',
    bench,
  ],
])('books %s', (_, packages, trainId, id, offer) => {
  const [service] = rebook(packages, trainId);

  expect(service).toMatchObject({ id, direction: 'inbound', packages: [offer] });
  expect(service?.segments.map(train => train.id).join('|')).toBe(id);
});

it('books nothing on a train whose packages are all full', () => {
  expect(() => rebook([full(next), full(plus)])).toThrow('No available package');
});

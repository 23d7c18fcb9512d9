import type { APITypes } from '@zenta/core';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import { getAppVersionInfo } from './getAppVersionInfo';
import { benchBlocks, packagesModel } from './packagesModel';

type Family = APITypes.Family;

/** `onTrains` are the families on each train of the journey. */
const offer = (
  productFamilyId: Family,
  onTrains: Family[] = [productFamilyId],
  color?: string,
): APITypes.Package => ({
  offerId: productFamilyId,
  productFamilyId,
  name: productFamilyId,
  description: [],
  price: 20,
  originalPrice: 20,
  isPackageFull: false,
  color,
  requiredOptions: [],
  passengers: [],
  segmentsDetails: onTrains.map((family, index) => ({
    serviceIdentifier: `train ${index}`,
    name: family,
    productFamilyId: family,
    description: [],
  })),
});

const hasPaidSeat = { isBookingZentaPlusOrSeatMapSelected: true };

it.each<[string, APITypes.Package[], object, string[]]>([
  ['both main packages', [offer('NEXT'), offer('PLUS')], hasPaidSeat, ['hasComparisonLink']],
  ['both, for an open day', [offer('NEXT'), offer('PLUS')], { isOpenday: true }, []],
  ['the better one alone', [offer('PLUS')], {}, []],
  ['a blue classic package', [offer('KELM', ['KELM'], 'blue')], {}, ['hasClassicSpeedBanner']],
  ['a pink classic package', [offer('KELM', ['KELM'], 'pink')], {}, []],
  ['a bench on its second train', [offer('NEXT', ['NEXT', 'BENCH'])], {}, ['isBenchLayout']],
  [
    'a bench in place of a paid seat',
    [offer('BENCH')],
    hasPaidSeat,
    ['isBenchLayout', 'hasOptionsLostNotice'],
  ],
])('a train with %s', (_, packages, context, flags) => {
  const model = packagesModel(packages, context);
  expect(Object.entries(model).flatMap(([flag, holds]) => (holds ? flag : []))).toEqual(flags);
});

const trains = [
  { id: 'train 0', departureStation: { name: 'Paris' }, arrivalStation: { name: 'Melun' } },
];

it.each<[Family[], [string, string | undefined][]]>([
  [['BENCH'], []],
  [['NEXT', 'NEXT'], []],
  [['BENCH', 'BENCH'], [['BENCH', undefined]]],
  [
    ['PLUS', 'BENCH', 'PLUS'],
    [
      ['PLUS', 'Paris'],
      ['BENCH', ''],
    ],
  ],
])('a bench card tells the seats %j apart', (families, expected) => {
  const blocks = benchBlocks(offer('NEXT', families), trains);
  expect(blocks.map(({ name, stretch }) => [name, stretch?.origin.name])).toEqual(expected);
});

it('describes app and device, and books all the same when it cannot', () => {
  expect(getAppVersionInfo()).toBe('1.0.0 (1) | Browser browser web 1');

  jest.spyOn(deviceInfo, 'brand').mockImplementationOnce(() => {
    throw new Error('not available');
  });
  expect(getAppVersionInfo()).toBe('');
});

import { isEqualOptions, mergeOptions, sanitizeAnimalOptions } from './bookedOptions';
import {
  parseAfterSaleOption,
  parseOption,
  prepareOptionsForBookingUpdate,
  sortCbOptions,
} from './offeredOptions';
import {
  toAfterSaleProductSearchRequestParams,
  toProductSearchRequestParams,
} from './productSearch';
import { aBooking, anOption, aProduct, aTravel, aTravelBy } from './testing/records';

const option = (optionName: string, quantity = 1) => anOption({ optionName, quantity });
const products = (...names: string[]) => names.map(optionName => aProduct({ optionName }));

describe('offered options', () => {
  it('are listed by rank, and the others as they came', () => {
    const offered = products('bike', 'Seatmap', 'bike_hook', 'luggage', 'wifi', 'pram', 'flex');
    const listed = offered.map(product => parseOption(product)).sort(sortCbOptions);

    expect(listed.map(({ id }) => id).join()).toBe('flex,luggage,pram,bike,bike_hook,Seatmap,wifi');
  });

  it('have a rounded price, and count children only when there are some', () => {
    expect(parseOption(anOption({ price: 12.345, quantity: 3 }), 0)).toEqual({
      id: 'luggage',
      name: 'Extra luggage',
      price: 12.35,
      minQuantity: 0,
      maxQuantity: 3,
    });
    expect(parseAfterSaleOption(aProduct({ overrideMinQuantity: 1 }), 2)).toMatchObject({
      overrideMinQuantity: 1,
      childrenCount: 2,
    });
  });

  it.each([
    ['in the sale', false, ['luggage 2', 'bike -1']],
    ['after the sale', true, ['luggage 2', 'pram 0']],
  ])('are sent with the quantities of the form %s', (_, isAfterSale, expected) => {
    const form = [
      { id: 'bike', quantity: -1 },
      { id: 'pram', quantity: 0 },
      { id: 'luggage', quantity: 2 },
      { id: 'not offered', quantity: 1 },
    ];
    const offered = products('flex', 'luggage', 'pram', 'bike');
    const sent = prepareOptionsForBookingUpdate(offered, form, isAfterSale);

    expect(sent.map(({ optionName, quantity }) => `${optionName} ${quantity}`)).toEqual(expected);
  });
});

describe('booked options', () => {
  it.each([
    ['in another order', [option('pram'), option('bike', 2)], true],
    ['with another quantity', [option('bike'), option('pram')], false],
    ['with one more of quantity 0', [option('bike', 2), option('pram'), option('flex', 0)], false],
  ])('compared with a list %s', (_, others, isEqual) => {
    expect(isEqualOptions([option('bike', 2), option('pram')], others)).toBe(isEqual);
  });

  it('merge by name into the last of that name, at the place of the first', () => {
    const last = { ...option('pram', 2), price: 7 };

    expect(mergeOptions([option('pram'), option('bike'), last])).toEqual([
      { ...last, quantity: 3 },
      option('bike'),
    ]);
  });

  it('give the pets of each train without merging them', () => {
    const travel = aTravelBy(
      { options: [option('small'), option('pram')] },
      { options: [option('small', 2), option('big')] },
    );

    expect(sanitizeAnimalOptions(travel)).toEqual([
      { id: 'small', quantity: 1 },
      { id: 'small', quantity: 2 },
      { id: 'big', quantity: 1 },
    ]);
  });
});

describe('a product search', () => {
  const travel = aTravel({ canUpgrade: true });
  const booking = aBooking();

  it('names the trains with their options in the sale', () => {
    expect(toProductSearchRequestParams(travel, booking, 'outbound').segments).toEqual([
      {
        departureTimestamp: '2027-05-01T00:30:00+02:00',
        origin: '87000001',
        destination: '87000002',
        comfortZone: 'STD',
        productFamily: 'NEXT',
        serviceIdentifier: '7801|2027-05-01',
        serviceDate: '2027-05-01',
        serviceName: '7801',
        options: [],
      },
    ]);
  });

  it('sends no names after the sale, and asks for no upgrade in an exchange', () => {
    const bodyOf = (isExchange: boolean) =>
      toAfterSaleProductSearchRequestParams('inbound', booking, travel, isExchange);

    expect(JSON.stringify(bodyOf(false))).not.toMatch(/Morel|options/);
    expect(bodyOf(false)).toHaveProperty('isUpgradable', true);
    expect(bodyOf(true)).not.toHaveProperty('isUpgradable');
  });
});

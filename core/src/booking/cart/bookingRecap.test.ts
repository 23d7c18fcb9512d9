import type { VedereviroAssignment } from '#core/api/records';
import { aPackage, aService, lyon, paris } from '#core/booking/testing/records';
import { getBookingRecap } from './bookingRecap';

const assignment: VedereviroAssignment = {
  journeySearchInput: {
    origin: paris.UICStationCode,
    destination: lyon.UICStationCode,
    outboundDate: '2027-05-01',
    passengers: [],
    nbAnimal: 0,
    nbBabies: 0,
    vedereviroMatchingId: 'match',
  },
  seats: [
    { carriage: 2, seat: '11' },
    { carriage: 4, seat: '12' },
  ],
};

it('gives each passenger of a resale the seat at their position, at the resale prices', () => {
  const service = aService();
  const vedereviroPrices = { adults: 60, children: 8, total: 68 };
  const offer = aPackage({
    productFamilyId: 'PLUS',
    passengers: [
      { type: 'A', firstName: 'Ada', lastName: 'Morel', birthDate: '1990-03-12' },
      { type: 'C', firstName: 'Léo' },
      { type: 'A' },
    ],
  });
  const resold = { ...service, vedereviro: { ...service.vedereviro, vedereviroPrices } };

  expect(getBookingRecap(resold, offer, assignment, [paris])).toMatchObject({
    totalPrice: 68,
    totalPayingPassenger: 3,
    nbAdults: 2,
    duration: 125 * 60_000,
    hasZentaPlusSegment: false,
    segments: [{ productFamilyId: 'PLUS', isZentaPlus: false, origin: { synonym: 'Paris' } }],
    passengersSummary: { adults: { count: 2, price: 60 }, children: { count: 1, price: 8 } },
    passengers: {
      adults: {
        totalPrice: 60,
        info: [
          {
            name: 'Ada Morel',
            seats: [{ carriage: 2, number: '11', origin: { name: '87000001' } }],
          },
          { name: '', birthDate: '', seats: [{ carriage: 0, number: '' }] },
        ],
      },
      children: { totalPrice: 8, info: [{ name: '', seats: [{ carriage: 4, number: '12' }] }] },
    },
  });
});

it('has no group for children who do not travel, and 0 for prices that are not known', () => {
  const recap = getBookingRecap(aService(), aPackage(), assignment, []);

  expect(recap).toMatchObject({ totalPrice: 0, passengers: { adults: { totalPrice: 0 } } });
  expect(Object.keys({ ...recap.passengers, ...recap.passengersSummary })).toEqual(['adults']);
});

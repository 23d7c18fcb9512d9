// The steps of a sale, as the screens run them. Each returns the price shown for it.
import { fromWire, toWire } from '#core/api/keys';
import type { Direction, Family } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import type { ContactPassenger } from '#core/booking/contactForm';
import type { Traveler } from '#core/booking/travelers';
import { APIAuth } from '#core/store/APIAuth';
import { pickSeats } from '#core/store/common/booking/testing/seatMap';
import { Stations } from '#core/store/stations';
import { API_CONFIG, startCore } from '#core/testing/startCore';
import { load as loadPhoneNumbers } from '#core/utils/phone';
import { contactInfo } from '#core/validators';
import { Sale } from '..';

const { actions, selectors } = Sale;

beforeAll(loadPhoneNumbers);

export const EMAIL = 'ada@example.org';

export interface Trip {
  passengers: Traveler[];
  nbAnimal?: number;
  nbBabies?: number;
  from: string;
  to: string;
  /** The package of the outbound journey, and of the return when there is one. */
  families: [Family, Family?];
  options?: Record<string, number>;
  vouchers?: Record<string, number>;
}

export function startSale(trip: Trip) {
  const { device, dispatch, request, select, settle } = startCore();

  /** Bypasses the store, as the seat map does. */
  async function ask<Data>(operation: string, body: object) {
    const bookingNumber = select(selectors.bookingNumberSelector);
    const response = await device(
      `${API_CONFIG.baseURLs.sales}/Sale/${bookingNumber}/${operation}`,
      {
        method: 'POST',
        headers: { Authorization: `Bearer ${select(APIAuth.selectors.dataSelector)?.token}` },
        body: JSON.stringify(toWire(body)),
      },
    );
    expect(response.status).toBe(200);
    return fromWire(await response.json()) as Data;
  }

  return { trip, ask, dispatch, request, select, settle };
}

export type Run = ReturnType<typeof startSale>;

export async function search({ trip, dispatch, request, select, settle }: Run) {
  dispatch(Stations.actions.fetchStations());
  await settle();
  const station = (code: string) => select(Stations.selectors.stationByUICCodeSelector(code))!;

  const params = {
    origin: station(trip.from),
    destination: station(trip.to),
    outboundDate: '2026-05-20',
    inboundDate: trip.families[1] && '2026-05-26',
    passengers: trip.passengers,
    nbAnimal: trip.nbAnimal,
    nbBabies: trip.nbBabies,
  };
  await request(actions.fetchJourneys, { params, saveInHistory: false });
}

export async function choosePackage(sale: Run, direction: Direction, family: Family) {
  const services = sale.select(selectors.journeySearchServicesByDirectionSelector(direction));
  const [choice] = services.flatMap(service =>
    service.packages
      .filter(offer => offer.productFamilyId === family && !offer.isPackageFull)
      .map(offer => ({ service, offer })),
  );
  if (!choice) throw new Error(`No ${direction} train sells ${family}`);

  sale.dispatch(actions.selectService(direction, choice.service));
  await sale.request(actions.selectPackage, direction, choice.offer, '1.0.0');
  return sale.select(selectors.selectedPackageInfosSelector(direction)).price!;
}

export async function addOptions(
  { trip, dispatch, request, select, settle }: Run,
  direction: Direction,
) {
  dispatch(actions.fetchOptions(direction));
  await settle();

  const options = Object.entries(trip.options ?? {}).map(([id, quantity]): SelectedOption => ({
    id,
    quantity,
  }));
  const before = select(selectors.cartInfosSelector(direction))!.totalPrice;
  const announced = select(selectors.cartInfosSelector(direction, { options }))!.totalPrice;
  await request(actions.submitOptions, direction, options);
  await settle();
  return announced - before;
}

export async function chooseSeats(sale: Run, direction: Direction, train: number) {
  const { price, submit } = await pickSeats(sale, 'Sale', direction, train);
  expect(await submit()).toEqual({});
  return price;
}

export function fillInContacts(
  { request, select }: Pick<Run, 'request' | 'select'>,
  change?: Partial<ContactPassenger>,
  email = EMAIL,
) {
  const person = {
    gender: 'F',
    firstName: 'Ada',
    lastName: 'Morel',
    phoneNumber: '+33639980892',
  } as const;
  const born = (birthdate: string) => (row: ContactPassenger) => ({
    ...row,
    ...person,
    birthdate,
    communityCode: row.familyCard && 'AN',
    ...change,
  });
  const { passengers } = select(selectors.contactFormSelector)!;
  const values = {
    customer: { ...person, birthdate: '12/03/1990', email, postCode: '69001' },
    passengers: {
      adults: passengers.adults.map(born('12/03/1990')),
      children: passengers.children.map(born('12/03/2020')),
    },
  };
  const { outboundDate } = select(selectors.bookingParamsSelector);
  const validate = contactInfo.validator(select(selectors.passengersCountSelector), outboundDate);

  expect(validate(values)).toBeUndefined();
  return request(actions.updateBookingContacts, contactInfo.sanitizeValidationParams(values));
}

export async function checkOut({ request, select }: Run) {
  if (!select(selectors.bookingPaymentRequiredSelector)) {
    return request(actions.confirmBooking, select(selectors.bookingNumberSelector));
  }

  const end = 'https://next.zenta.example/loader';
  await request(actions.makePayment, {
    paymentToken: 'test-1111',
    paymentMethod: 'NONE_INV_MOBILE',
    returnUrl: end,
    pendingUrl: end,
    errorUrl: end,
  });
  return request(actions.fetchBooking);
}

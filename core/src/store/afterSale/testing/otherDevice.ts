import { getApi } from '#core/api';
import type { Direction, Token } from '#core/api/records';
import { dataOf } from '#core/store/responses';
import { newCard } from '#core/store/sale/testing/startBuyer';

/** Changes a booking on another device, such as on the web site. Bypasses the store. */
export async function onOtherDevice(bookingNumber: string, email: string) {
  const api = getApi();
  const login = { bookingNumber, email };
  const pair = dataOf(
    await api.getBookingTokenByBookingNumberAndEmail(dataOf(await api.login()), login),
  );
  const token: Token = { token: pair.token, expirationDate: pair.expirationDate };
  const booking = dataOf(await api.afterSaleGetBooking(token, bookingNumber));
  const { passengers } = booking;

  const pay = async () => dataOf(await api.makePayment(token, bookingNumber, newCard()));

  return {
    /** Takes the most expensive other train of the day, so that there is something to pay. */
    async exchange(direction: Direction = 'outbound') {
      const { departureStation, arrivalStation, serviceDate, segments } = booking[direction]!;
      const search = {
        bookingNumber,
        passengers,
        origin: { UICStationCode: departureStation.UICStationCode },
        destination: { UICStationCode: arrivalStation.UICStationCode },
        [`${direction}Date`]: serviceDate,
      };
      const found = dataOf(await api.afterSaleJourneySearch(token, search as never))[direction]!;
      const [service] = found
        .filter(({ id, full }) => !full && !segments.some(train => train.serviceIdentifier === id))
        .sort((one, other) => other.price! - one.price!);
      if (!service) throw new Error('There is no other train');
      const services = [{ ...service, packages: service.packages.slice(0, 1) }];
      dataOf(await api.afterSaleRebookBooking(token, bookingNumber, { services, passengers }));
      await pay();
      return service;
    },

    async cancel(direction: Direction) {
      const segments = booking[direction]!.segments.map(train => train.serviceIdentifier);
      dataOf(await api.afterSaleCancelJourneysBooking(token, bookingNumber, { segments }));
    },
  };
}

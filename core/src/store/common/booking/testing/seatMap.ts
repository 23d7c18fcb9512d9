import { createHttp } from '#core/api/http';
import type { BookingRecord, Direction, SeatMapResponse } from '#core/api/records';
import { asSent } from '#core/api/shapes';
import { AfterSale } from '#core/store/afterSale';
import { APIAuth } from '#core/store/APIAuth';
import { dataOf } from '#core/store/responses';
import { Sale } from '#core/store/sale';
import { API_CONFIG, type startCore } from '#core/testing/startCore';

type Core = Pick<ReturnType<typeof startCore>, 'dispatch' | 'select' | 'settle'>;

const AREAS = {
  Sale: { ...Sale, tokenSelector: APIAuth.selectors.dataSelector },
  AfterSale: { ...AfterSale, tokenSelector: AfterSale.selectors.tokenSelector },
};

const http = createHttp({ baseURL: API_CONFIG.baseURLs.sales, cookies: true, onUnauthorized() {} });

/**
 * Picks free seats across the train, so that they have several types. Like the seat map, it
 * bypasses the store.
 */
export async function pickSeats(
  { dispatch, select, settle }: Core,
  area: keyof typeof AREAS,
  direction: Direction = 'outbound',
  train = 0,
) {
  const { actions, selectors, tokenSelector } = AREAS[area];
  const { bookingNumber, service, passengers } = select(
    selectors.seatMapParametersSelector(direction, train),
  )!;
  const where = { ...service, serviceName: service.name, serviceDate: service.date, direction };
  const ask = <Data>(operation: string, seated: object[]) =>
    http<Data>('POST', `/${area}/${bookingNumber}/${operation}`, {
      token: select(tokenSelector),
      body: { ...where, passengers: seated },
      shape: asSent,
    });

  const map = dataOf(await ask<SeatMapResponse>('getSeatMap', passengers));
  const free = map.carriages.flatMap(({ carriageNumber: carriage, floors }) =>
    floors.flatMap(({ seats }) =>
      seats
        .filter(({ available }) => available)
        .map(({ seatNumber: number, seatType }) => ({ carriage, number, type: seatType.code })),
    ),
  );
  const choices = passengers.map(({ id, itemRef }, index) => {
    const { type, ...seat } = free[Math.floor((index * free.length) / passengers.length)]!;
    const legend = map.seatPassengers[index]?.legends.find(each => each.seatTypeCode === type);
    return { id, itemRef, seat, price: legend!.price };
  });

  return {
    /** What the legend announces. */
    price: choices.reduce((total, { price }) => total + price, 0),

    async submit() {
      dispatch(actions.updateBookingSeats());
      const response = await ask<BookingRecord>('chooseSeats', choices);
      const booking = response.ok ? response.data : undefined;
      dispatch(
        booking
          ? actions.updatedBookingSeats(booking)
          : actions.updatedBookingSeats(undefined, 'unknown'),
      );
      await settle();
      return { error: select(selectors.bookingErrorSelector) };
    },
  };
}

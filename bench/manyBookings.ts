import type { APITypes } from '@zenta/core';
import { traveller } from '../stand-in/src/testing/traveller';

const SEEDS = ['ONEWAY', 'RETURN', 'CHANGE', 'PETKID'];

/** Bookings of the stand-in with their tickets, again and again under new numbers. */
export async function manyBookings(count: number) {
  const { open } = traveller();
  const seeds = await Promise.all(
    SEEDS.map(async number => {
      const { booking, on } = await open(number);
      return { booking, tickets: (await on<APITypes.TicketsDetails>('GET /getTickets')).data };
    }),
  );
  return Array.from({ length: count }, (_, index) => {
    const { booking, tickets } = seeds[index % seeds.length]!;
    return { booking: { ...booking, bookingNumber: `B${10_000 + index}` }, tickets };
  });
}

import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import assert from 'node:assert/strict';
import { randomBytes } from 'node:crypto';
import { APIConfig } from '../../app/src/navigation/store/APIConfig';
import { cipher } from '../../app/src/phone/storage/cipher.web';
import { refreshedBookingsAndTickets } from '../../core/src/store/savedBookings/actions';
import { fetchedStations } from '../../core/src/store/stations/actions';
import { memoryStorage } from '../../core/src/testing/memoryStorage';
import { traveller } from '../../stand-in/src/testing/traveller';
import { type Case, inTurn } from '../measure';
import { stations } from '../stations';

const BOOKINGS = 200;
const SEEDS = ['ONEWAY', 'RETURN', 'CHANGE', 'PETKID'];

/** Bookings of the stand-in with their tickets, again and again under new numbers. */
async function manyBookings() {
  const { open } = traveller();
  const seeds = await Promise.all(
    SEEDS.map(async number => {
      const { booking, on } = await open(number);
      return { booking, tickets: (await on<APITypes.TicketsDetails>('GET /getTickets')).data };
    }),
  );
  return Array.from({ length: BOOKINGS }, (_, index) => {
    const { booking, tickets } = seeds[index % seeds.length]!;
    return { booking: { ...booking, bookingNumber: `B${10_000 + index}` }, tickets };
  });
}

export default (async () => {
  const storage = memoryStorage();
  const { encrypt, decrypt } = await cipher(randomBytes(32).toString('base64'));
  const encryption: CommonTypes.Transform = {
    save: value => encrypt(JSON.stringify(value)),
    restore: sealed => decrypt(String(sealed)).then(JSON.parse),
  };

  async function start() {
    const config = Store.persistConfig(storage, encryption);
    const app = Store.initStore({ APIConfig, config, removeCookies: async () => {} });
    await app.persistor.restored;
    app.stop();
    return app;
  }

  const readAll = () =>
    Promise.all(
      [...storage.items.keys()].map(async name => {
        const fields: Record<string, string> = JSON.parse((await storage.getItem(name))!);
        return Promise.all(Object.values(fields).map(sealed => decrypt(sealed).then(JSON.parse)));
      }),
    );

  const earlier = await start();
  earlier.store.dispatch(fetchedStations(stations));
  earlier.store.dispatch(refreshedBookingsAndTickets(await manyBookings()));
  await earlier.persistor.flush();

  const restored = (await start()).store.getState();
  assert.equal(Object.keys(restored.savedBookings.bookingsByNumber).length, BOOKINGS);
  assert.deepEqual(restored.stations.data, stations);
  const kilobytes = Math.round([...storage.items.values()].join('').length / 1000);

  return [
    {
      name: `the store ready with ${BOOKINGS} bookings and 3,000 stations (${kilobytes} KB)`,
      against: 'reading, decrypting and parsing them',
      aim: 1.5,
      ...(await inTurn({ ours: start, plain: readAll })),
    },
  ];
}) satisfies Case;

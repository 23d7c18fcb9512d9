import { type CommonTypes, Store } from '@zenta/core';
import assert from 'node:assert/strict';
import { randomBytes } from 'node:crypto';
import { APIConfig } from '../../app/src/navigation/store/APIConfig';
import { cipher } from '../../app/src/phone/storage/cipher.web';
import { refreshedBookingsAndTickets } from '../../core/src/store/savedBookings/actions';
import { fetchedStations } from '../../core/src/store/stations/actions';
import { memoryStorage } from '../../core/src/testing/memoryStorage';
import { manyBookings } from '../manyBookings';
import { type Case, inTurn } from '../measure';
import { stations } from '../stations';

const BOOKINGS = 200;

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
  earlier.store.dispatch(refreshedBookingsAndTickets(await manyBookings(BOOKINGS)));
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

import { device, resetDevice } from '#app/testing/native/device';
import { cipher } from './cipher';
import { cipher as plainAES } from './cipher.fake';
import { cookies } from './cookies';
import { storage } from './storage';

/** The text does not repeat, so a misplaced piece is detected. */
const textOf = (length: number, from = 0) =>
  Array.from({ length: Math.ceil(length / 10) }, (_, index) => `${from + index}`.padEnd(10))
    .join('')
    .slice(0, length);

const lengthOnDisk = () => [...device.disk.values()].join('').length;

beforeEach(resetDevice);

it('decrypts standard AES-GCM exactly, and rejects another key', async () => {
  const keyOf = (byte: number) => Buffer.alloc(32, byte).toString('base64');
  const [ours, theirs, stranger] = await Promise.all([
    cipher(keyOf(1)),
    plainAES(keyOf(1)),
    cipher(keyOf(2)),
  ]);

  for (const text of ['', '1', '{}', 'Élodie paie 49,90 € 🚆']) {
    expect(await ours.decrypt(await theirs.encrypt(text))).toBe(text);
    expect(await theirs.decrypt(await ours.encrypt(text))).toBe(text);
  }
  await expect(ours.decrypt(await stranger.encrypt('a ticket'))).rejects.toBeDefined();
});

it('stores an entry of any size, and removes it completely', async () => {
  await storage.setItem('bookings', 'of the neighbour');

  for (const length of [5_000_001, 1_000_000, 3, 2_500_000]) {
    const value = textOf(length);
    await storage.setItem('booking', value);
    expect((await storage.getItem('booking')) === value).toBe(true);
    expect(lengthOnDisk()).toBe(length + 'of the neighbour'.length);
  }

  await storage.removeItem('booking');
  expect(await storage.getItem('booking')).toBeNull();
  expect([...device.disk.values()]).toEqual(['of the neighbour']);
});

it.each([0, 1, 2])('has a whole entry when the app is killed after %i writes', async writes => {
  const [before, after] = [textOf(3_000_000), textOf(1_000_000, 7)];
  await storage.setItem('booking', before);

  device.writesLeft = writes;
  await storage.setItem('booking', after).catch(() => {});

  expect((await storage.getItem('booking')) === (writes ? after : before)).toBe(true);
});

it("sends a page's request with the cookies of the web view", async () => {
  const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const request = { method: 'POST', headers: { Accept: 'application/json' }, body: '{}' };
  const site = 'https://connect.example';
  device.cookies.set('customer', site);
  device.webCookies.set('sign-on', site);

  await cookies.fetchAsPage(`${site}/login`, request);

  const headers = { Accept: 'application/json', Cookie: 'sign-on' };
  expect(sent.mock.lastCall?.[1]).toEqual({ ...request, headers, credentials: 'omit' });
});

it.each([
  ['one by one', true, ['help']],
  ['with all others, where the phone cannot remove one', false, []],
])(
  "removes an address's cookies %s, and those of its web pages",
  async (_, canRemoveOneCookie, left) => {
    device.canRemoveOneCookie = canRemoveOneCookie;
    device.cookies.set('customer', 'https://sales.example').set('help', 'https://help.example');
    device.webCookies.set('sign-on', 'https://sales.example');

    await cookies.removeAll(['https://search.example', 'https://sales.example']);

    expect([...device.cookies.keys(), ...device.webCookies.keys()]).toEqual(left);
  },
);

import { cipher as fake } from './cipher';
import { cipher as browser } from './cipher.web';

const keyOf = (byte: number) => Buffer.alloc(32, byte).toString('base64');
const text = 'Élodie paie 49,90 € 🚆'.repeat(2000);

it('encrypts and decrypts standard AES-GCM in the browser', async () => {
  const [ours, theirs] = await Promise.all([browser(keyOf(1)), fake(keyOf(1))]);

  expect(await theirs.decrypt(await ours.encrypt(text))).toBe(text);
  expect(await ours.decrypt(await theirs.encrypt(text))).toBe(text);
  expect(await ours.encrypt('same')).not.toBe(await ours.encrypt('same'));
});

it('rejects a wrong key, truncated data and invalid Base64', async () => {
  const [ours, other] = await Promise.all([browser(keyOf(1)), browser(keyOf(2))]);
  const cut = (await ours.encrypt('a ticket for Lyon')).slice(0, -8);

  for (const sealed of [await other.encrypt('a ticket'), cut, '{"plain":true}'])
    await expect(ours.decrypt(sealed)).rejects.toBeDefined();
});

import { createHmac } from 'node:crypto';
import { settings } from '#core/settings';
import { hash } from './hash';

it.each([
  ['Chloé@Example.TEST', 'chloé@example.test'],
  [undefined, ''],
])('gives %s the pseudonym that other systems compute', (email, hashed) => {
  const digest = createHmac('sha256', settings.EMAIL_HASH_KEY).update(hashed).digest('base64');
  expect(hash(email)).toBe(digest.slice(0, 36));
});

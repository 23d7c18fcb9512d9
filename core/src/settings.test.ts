import development from '../settings.json';

const VARIABLE = 'EXPO_PUBLIC_SETTINGS';
const held = process.env[VARIABLE];

afterEach(() => {
  if (held === undefined) delete process.env[VARIABLE];
  else process.env[VARIABLE] = held;
});

function settingsFrom(text: string) {
  process.env[VARIABLE] = text;
  jest.resetModules();
  return jest.requireActual<typeof import('./settings')>('./settings').settings;
}

const { SENTRY_DSN, ...incomplete } = { ...development, ENV: 'production' };

it.each([
  ['an empty text', '', 'is empty'],
  ['no JSON', '{ENV: production}', 'as JSON text'],
  [
    'a misspelt name',
    '{"Env":"production"}',
    'unknown names (core/settings.json lists them all): Env',
  ],
  ['a release without all of its own', JSON.stringify(incomplete), ': SENTRY_DSN'],
])('refuse %s', (_, text, message) => {
  expect(() => settingsFrom(text)).toThrow(message);
});

it('replace the development values, all of them in a release', () => {
  expect(settingsFrom('{"ENV":"test"}')).toEqual({ ...development, ENV: 'test' });
  expect(settingsFrom(JSON.stringify({ ...incomplete, SENTRY_DSN })).ENV).toBe('production');
});

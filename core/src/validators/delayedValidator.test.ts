import { registerSalesOpeningNotification, vedereviro } from '.';
import type { CheckEmail } from './delayedValidator';

const email = 'ada@example.org';

/** Starts validations of the buyer's form, and keeps what they deliver. */
function buyerForm(check: CheckEmail) {
  const checkEmail = jest.fn(check);
  const delivered: unknown[] = [];
  const type = (values: object) =>
    void vedereviro
      .buyerSignUp(checkEmail)({ consent: true, ...values })
      .then(errors => delivered.push(errors));
  return { checkEmail, delivered, type };
}

beforeAll(() => jest.useFakeTimers());

it('checks only the address at which the typing pauses', async () => {
  const { checkEmail, delivered, type } = buyerForm(() => undefined);

  type({ email: 'ada@example.or' });
  await jest.advanceTimersByTimeAsync(100);
  type({ email });
  await jest.advanceTimersByTimeAsync(374);
  expect(checkEmail).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1);
  expect(checkEmail.mock.calls).toEqual([[email]]);
  expect(delivered).toStrictEqual([undefined]);
});

it('refuses at once what the rules refuse, and drops the result of a check under way', async () => {
  const slowCheck = () => new Promise<string>(resolve => setTimeout(resolve, 1000, 'taken'));
  const { checkEmail, delivered, type } = buyerForm(slowCheck);

  type({ email });
  await jest.advanceTimersByTimeAsync(400);
  type({ email: 'ada+train@example.org' });
  await jest.advanceTimersByTimeAsync(0);
  expect(delivered).toEqual([{ email: 'invalidEmailFormat' }]);

  await jest.runAllTimersAsync();
  expect(delivered).toHaveLength(1);
  expect(checkEmail).toHaveBeenCalledTimes(1);
});

it.each<[string, CheckEmail, object]>([
  ['objects', async () => 'alreadyRegistered', { email: 'alreadyRegistered' }],
  ['fails', () => Promise.reject(new Error('NETWORK_ERROR')), {}],
])('keeps the errors of the rules when the check %s', async (_, check, errors) => {
  const { delivered, type } = buyerForm(check);

  type({ email, consent: false });
  await jest.runAllTimersAsync();

  expect(delivered).toEqual([{ ...errors, consent: 'invalidConsent' }]);
});

it('is not interrupted by the other form', async () => {
  const { delivered, type } = buyerForm(() => undefined);

  type({ email });
  const alert = registerSalesOpeningNotification(() => 'taken')({ email });
  await jest.runAllTimersAsync();

  expect(delivered).toHaveLength(1);
  expect(await alert).toEqual({ email: 'taken' });
});

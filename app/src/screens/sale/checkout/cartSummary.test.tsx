import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import type { Fault } from '@zenta/stand-in';
import { ApplePay, ApplePayButton } from '#app/phone/payment/applePay';
import { phone } from '#app/phone/testing';
import { payWith } from '#app/testing/cardForm';
import { customer, pass, press } from '#app/testing/startApp';
import { CONFIRMED, FULL_CONSENT, shows, startAt, tick } from './testing/checkout';

const codeField = () => screen.getByPlaceholderText('Enter your code');
const acceptTerms = () => tick(/^I have read and accept/);
const isShown = (text: string | RegExp) =>
  !!screen.queryByText(text, { includeHiddenElements: true });

async function apply(code: string) {
  fireEvent.changeText(codeField(), code);
  await press('Apply');
}

it('takes vouchers off the total, keeps a refused code, and confirms a free booking', async () => {
  const { booked, requestsTo, select, standIn } = await startAt('CartSummary');
  standIn.changeSettings({ latencyMs: 100 });
  const price = select(Store.Sale.selectors.bookingPriceSelector) ?? 0;
  const totalIs = (amount: number) =>
    expect(screen.root).toHaveTextContent(new RegExp(`Total€${amount}\\D`));

  await apply('   ');
  expect(requestsTo('/addvoucher')).toBe(0);

  for (const code of ['EXPIRED1', 'USED0001', 'NOSUCHCODE']) {
    await apply(code);
    expect(isShown(select(Store.Sale.selectors.bookingVouchersErrorSelector) ?? '?')).toBe(true);
    expect(codeField()).toHaveDisplayValue(code);
    totalIs(price);
  }

  standIn.setOffline(true);
  await apply('AVOIR10');
  expect(isShown(/^The coupon or promo code could not be checked/)).toBe(true);
  standIn.setOffline(false);

  await apply('AVOIR10');
  await apply('PROMO5');
  expect(codeField()).toHaveDisplayValue('');
  expect(shows(/^You can use only one promo code/)).toBe(true);
  totalIs(price - 15);

  fireEvent.press(screen.getAllByRole('button', { name: /^Delete|^Remove/ })[0]!);
  await pass();
  totalIs(price - 5);

  await apply('AVOIR500');
  await press('Continue');
  expect(isShown('You must accept the conditions of sale to continue')).toBe(true);
  await acceptTerms();
  await press('Continue');

  expect(shows(CONFIRMED)).toBe(true);
  expect(booked()?.isFirm).toBe(true);
  expect(requestsTo('/makePayment')).toBe(0);
});

it('says when the seats could not be kept, and tries again', async () => {
  const { standIn } = await startAt('CartSummary');
  jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - 60) * 1000);
  await pass(10_000);
  standIn.setOffline(true);

  await press('Keep my seats');
  expect(shows(/^Check the data you entered/)).toBe(true);

  standIn.setOffline(false);
  await press('Keep my seats');
  expect(shows('Your booking is about to expire')).toBe(false);
});

describe('a free booking', () => {
  async function startAtFreeCart(options?: Parameters<typeof startAt>[1]) {
    const started = await startAt('CartSummary', options);
    await apply('AVOIR500');
    await acceptTerms();
    return started;
  }

  it('asks for no card while it is unknown whether it was confirmed', async () => {
    const { standIn } = await startAtFreeCart();

    standIn.play({ match: { path: '*/confirm' }, play: 'malformed' });
    standIn.play({ match: { path: '*/booking' }, play: 'cutBefore' });
    await press('Continue');
    await press('Refresh');
    await acceptTerms();
    await press('Continue');

    expect(shows(CONFIRMED)).toBe(true);
  });

  it('cannot be left while it is being confirmed', async () => {
    const { standIn } = await startAtFreeCart();

    standIn.play({ match: { path: '*/confirm' }, play: 'delay', ms: 5000 });
    await press('Continue');
    await press(/back/i);
    expect(app.currentRoute()).toMatchObject({ name: 'CartSummary' });

    await pass(5000);
    expect(shows(CONFIRMED)).toBe(true);
  });

  it('tells the buyer of a resold seat that it could not be handed over, and counts no trip', async () => {
    const { standIn, select } = await startAtFreeCart({ phone: { consentGiven: FULL_CONSENT } });
    const body = { error: { code: 16401, message: 'Not confirmed' } };

    for (const path of ['*/confirm', '/Sale/*/booking'])
      standIn.play({ match: { path }, play: 'status', status: 400, body });
    await press('Continue');

    expect(app.currentRoute()).toMatchObject({ name: 'BuyerPaymentErrorModal' });
    expect(isShown(CONFIRMED)).toBe(true);

    await press('Refresh');
    expect(select(Store.SavedBookings.selectors.upcomingBookingsSelector)).toEqual([]);
    const events = phone.calls.map(({ args: [name] }) => name);
    expect(events).not.toContain('purchase');
    expect(events).not.toContain('booked_trip_2');
  });
});

it('holds the traveller during Apple Pay, and confirms it though its response is lost', async () => {
  const device = jest.replaceProperty(ApplePay, 'canMakePayments', true);
  const { standIn, booked } = await startAt('CartSummary');
  await acceptTerms();
  standIn.play({ match: { path: '*/updateOptins' }, play: 'delay', ms: 3000 });
  standIn.play({ match: { path: '*/makeApplePayment' }, play: 'cutAfter' });

  // The button is a native view, which only iOS has.
  fireEvent.press(screen.UNSAFE_getByType(ApplePayButton));
  await pass();
  const response = { ephemeralPublicKey: 'key', paymentNetwork: 'VISA', tokenID: 'test-1' };
  act(() => phone.fire('applePayAccept', response));
  await pass();
  await press(/back/i);
  expect(app.currentRoute()?.name).toBe('CartSummary');
  await pass(3000);
  device.restore();

  expect(booked()?.isFirm).toBe(true);
  expect(app.currentRoute()).toMatchObject({ name: 'BookingConfirmation' });
});

it('warns of the end of the hold also after a sheet of Apple Pay that never opened', async () => {
  const device = jest.replaceProperty(ApplePay, 'canMakePayments', true);
  const { standIn } = await startAt('CartSummary');
  await acceptTerms();
  fireEvent.press(screen.UNSAFE_getByType(ApplePayButton));
  await pass();
  await press(/back/i);
  device.restore();

  jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - 120) * 1000);
  await pass(10_000);
  expect(app.currentRoute()?.name).toBe('RefreshBookingModal');
});

it("saves a guest's opt-ins before going on, and asks for the terms again on return", async () => {
  const { sales, booked } = await startAt('CartSummary');
  await tick(/^I would like to receive offers/);
  await acceptTerms();
  await press('Pay by card');
  expect(shows('Secure payment')).toBe(true);
  expect(Object.values(booked()?.optins ?? {})).toContain(true);

  act(() => sales.navigate('CartSummary'));
  await pass(0);
  const terms = screen.getByRole('checkbox', { name: /^I have read/ });
  expect(terms).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: /^I would like/ })).toBeChecked();

  await acceptTerms();
  await pass(1000);
  expect(terms).toBeChecked();
});

it.each<Partial<Fault> & Pick<Fault, 'play'>>([
  { play: 'status', status: 500 },
  { play: 'silence' },
])('lets a guest pay whose opt-ins cannot be saved, and sends them later (%j)', async fault => {
  const { standIn, booked, requestsTo } = await startAt('CartSummary');
  await tick(/^I would like to receive offers/);
  await acceptTerms();
  standIn.play({ ...fault, match: { path: '*/updateOptins' }, times: 0 } as Fault);
  await press('Pay by card');
  await pass(5000);
  expect(shows('Secure payment')).toBe(true);

  standIn.clearFaults();
  await payWith();
  expect(shows(CONFIRMED)).toBe(true);
  expect(Object.values(booked()?.optins ?? {})).toContain(true);
  expect(requestsTo('/updateOptins')).toBe(2);
});

it("offers a customer the account's vouchers, and no opt-ins", async () => {
  await startAt('CartSummary', { customer: customer() });
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  expect(shows('18,50€')).toBe(true);

  await press('Activate ALICE001');

  expect(screen.queryByRole('button', { name: 'Activate ALICE001' })).toBeNull();
  expect(screen.getAllByText('-€25')).toHaveLength(2);
});

it('suggests luggage once to a traveller who has none', async () => {
  const { modals } = await startAt('CartSummary', { sale: { family: 'NEXT' } });
  expect(shows('Pay by card')).toBe(false);

  act(() => modals.goBack());
  await pass();
  await apply('AVOIR10');

  expect(shows('Pay by card')).toBe(true);
});

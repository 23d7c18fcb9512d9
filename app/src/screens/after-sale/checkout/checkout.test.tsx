import { act, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { CALLBACK_URLS } from '#app/components/payment/paymentResult';
import { callsOf } from '#app/phone/testing';
import { payWith } from '#app/testing/cardForm';
import { booking, pass, press, startApp } from '#app/testing/startApp';
import { acceptTermsAnd, pressById, startChange } from '../testing/change';

const A_CARD = {
  paymentToken: 'test-1112',
  paymentMethod: 'NONE_INV_MOBILE',
  ...CALLBACK_URLS,
};
const CONFIRMED = 'Your booking is confirmed!';

/** An infant travels for free, so the cart has nothing to pay. */
async function startAtFreeCart() {
  const started = await startChange('ONEWAY', { requiresAddingPassengers: true });
  await pressById('nbBabiesPlusButton');
  await press('Confirm my basket');
  expect(started.step()).toBe('CartSummary');
  return started;
}

it('offers to withdraw a resale where that can be done: on the booking page', async () => {
  const { step, afterSales } = await startChange('ONSALE', {
    requiresOutboundModification: true,
  });
  await pressById('pramPlusButton');
  await press('Confirm my basket');

  expect(step()).toBe('CartSummary');
  expect(screen.getByText(/^Your seat is/)).toBeOnTheScreen();
  expect(screen.queryByText('Cancel resale')).toBeNull();
  act(() => afterSales.navigate('Booking'));
  await pass();
  expect(screen.getByText('Cancel resale')).toBeOnTheScreen();
});

it('confirms a change whose response was lost, even when its details cannot be loaded', async () => {
  const { standIn, booked } = await startAtFreeCart();
  standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 2 });

  await acceptTermsAnd('Continue');

  expect(booked()?.cart.nbBabies).toBe(1);
  expect(screen.getByText(CONFIRMED)).toBeOnTheScreen();
  expect(screen.queryByTestId('addToCalendar')).toBeNull();
  await press('Refresh');
  expect(screen.getByTestId('addToCalendar')).toBeOnTheScreen();
});

it('asks for no card while it is unknown whether a free change went through', async () => {
  const { standIn, booked, step } = await startAtFreeCart();
  standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });

  await acceptTermsAnd('Continue');
  await press('Refresh');
  expect(step()).toBe('CartSummary');
  await acceptTermsAnd('Continue');

  expect(screen.getByText(CONFIRMED)).toBeOnTheScreen();
  expect(booked()).toMatchObject({ cart: { nbBabies: 1 } });
  expect(booked()?.change).toBeUndefined();
});

it('stays on the cart after a confirmation that never arrived or met a server error', async () => {
  const { standIn, booked, step } = await startAtFreeCart();

  for (const play of ['cutBefore', 'status'] as const) {
    standIn.play({ match: { path: '*/confirm' }, play, status: 500 });
    await acceptTermsAnd('Continue');

    expect(step()).toBe('ErrorModal');
    expect(booked()?.cart.nbBabies).toBe(0);
    await press('Refresh');
  }
});

it.each(['confirmation', 'payment'])(
  'offers no way to give up while the %s is on its way',
  async sent => {
    const { standIn, dispatch, afterSales, modals, step } = await startAtFreeCart();
    standIn.play({ match: { path: '*/confirm' }, play: 'silence' });
    standIn.play({ match: { path: '*/makePayment' }, play: 'silence' });
    if (sent === 'confirmation') await acceptTermsAnd('Continue');
    else {
      act(() => afterSales.navigate('Payment', {}));
      await pass();
      act(() => void dispatch(Store.AfterSale.actions.makePayment(A_CARD)));
    }
    const waitingAt = step();

    expect(screen.getByText('Cancel changes')).toBeDisabled();
    act(() => afterSales.goBack());
    await pass();
    expect(step()).toBe(waitingAt);

    await pass(30_000);
    if (step() === 'PaymentNetworkErrorModal') act(() => modals.goBack());
    act(() => afterSales.goBack());
    await pass();
    expect(step()).toBe('CancelAfterSaleModal');
  },
);

it('keeps a paid change on the device, with the old ticket in doubt, when it cannot be read', async () => {
  const { standIn, request, select, afterSales } = await startAtFreeCart();
  const keptTickets = () => select(Store.SavedBookings.selectors.nextDepartureTripTicketsSelector);
  const { addBookingPassengers, makePaymentWithInvoiceTest } = Store.AfterSale.actions;
  await act(() => request(addBookingPassengers, { children: 0, nbBabies: 1, pets: 1 }));
  expect(keptTickets()).toHaveLength(1);
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'silence', skip: 1 });
  standIn.play({ match: { path: '*/getBookingsAndTickets' }, play: 'silence', times: 0 });

  await act(() => request(makePaymentWithInvoiceTest));
  act(() => afterSales.navigate('BookingConfirmation', {}));
  await pass();

  expect(keptTickets()).toMatchObject([{ isInDoubt: true }]);
  expect(select(Store.SavedBookings.selectors.nextDepartureTripSelector)?.nbBabies).toBe(1);
});

it('shows the old ticket offline, with a warning, while a payment is pending', async () => {
  const { standIn, dispatch, request, afterSales } = await startAtFreeCart();
  const { addBookingPassengers, makePaymentWithInvoiceTest } = Store.AfterSale.actions;
  await act(() => request(addBookingPassengers, { children: 0, nbBabies: 1, pets: 1 }));
  standIn.play({ match: { path: '*' }, play: 'cutBefore', times: 0, skip: 1 });
  act(() => void dispatch(makePaymentWithInvoiceTest()));
  await pass();

  act(() => afterSales.navigate('BookingConfirmation', { isPaymentPending: true }));
  await pass();
  await press(/^Access your tickets/);

  expect(screen.getByText(/^We do not know yet whether your change/)).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Ticket code/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Ready to/)).toBeNull();
});

it('leaves the cart for the booking page once no change is pending', async () => {
  const { request, step } = await startAtFreeCart();

  await act(() => request(Store.AfterSale.actions.fetchBooking, 'ONEWAY'));
  await pass();

  expect(step()).toBe('Booking');
});

it('reports what was paid for a change as its revenue', async () => {
  const consentGiven = ['C0002', 'C0003', 'C0004', 'C0005'];
  const { afterSales, request } = await startChange(
    'ONEWAY',
    { requiresOutboundModification: true },
    { consentGiven },
  );
  const { makePaymentWithInvoiceTest, submitOptions } = Store.AfterSale.actions;
  await act(async () => {
    await request(submitOptions, {
      direction: 'outbound',
      options: [{ id: 'luggage', quantity: 1 }],
    });
    await request(makePaymentWithInvoiceTest);
    afterSales.navigate('BookingConfirmation', {});
  });
  await pass();

  expect(callsOf('attribution', 'trackEvent').flat()).toContainEqual(
    expect.objectContaining({ revenue: { amount: 5, currency: 'EUR' } }),
  );
});

it.each(['card payment', 'free change'])(
  'sends no %s for a traveller who gives the change up while it is prepared',
  async kind => {
    const { standIn, request, afterSales, booked, step } = await startAtFreeCart();
    for (const path of ['*/app/init', '*/updateOptins', '*/makePayment', '*/confirm'])
      standIn.play({ match: { path }, play: 'delay', ms: 5000 });
    if (kind === 'free change') await acceptTermsAnd('Continue');
    else {
      const { addBookingPassengers } = Store.AfterSale.actions;
      await act(() => request(addBookingPassengers, { children: 0, nbBabies: 1, pets: 1 }));
      act(() => afterSales.navigate('Payment', {}));
      await pass();
      await payWith();
    }

    act(() => afterSales.goBack());
    await pass(5000);
    await press(/^Yes/);
    await pass(5000);

    expect(step()).toBe('Booking');
    expect(booked()?.cart).toMatchObject({ nbBabies: 0, nbAnimal: 0 });
  },
);

it('takes nothing for a change that has run out, and shows what is still due', async () => {
  const { standIn, booked, step } = await startChange('CRCPAY', { requiresAddingPassengers: true });
  const paidBefore = booked()!.paid;
  await pressById('petsPlusButton');
  await press('Confirm my basket');
  await acceptTermsAnd('Pay by card');
  standIn.expire('hold');

  await payWith();
  expect(screen.getByText('Your change has expired')).toBeOnTheScreen();
  expect(screen.getByText('Amount to pay: €12')).toBeOnTheScreen();
  expect(booked()?.paid).toBe(paidBefore);

  await press('OK');
  expect(step()).toBe('Payment');
  await press('Pay');
  expect(booked()?.paid).toBe(paidBefore + 12);
});

it('keeps a sale that is open meanwhile when the response to a payment is lost', async () => {
  const { standIn, currentRoute, select } = await startApp({
    locale: 'en-GB',
    sale: { until: 'Payment' },
    booking: booking('CRCPAY'),
    open: ['AfterSales', { screen: 'Payment' }],
  });
  standIn.play({ match: { path: '*/makePayment' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });

  await payWith();
  expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');
  expect(screen.queryByText(/nouvelle réservation|new reservation/)).toBeNull();
  await press('OK');

  expect(currentRoute()?.name).toBe('SearchEngine');
  expect(select(Store.Sale.selectors.bookingNumberSelector)).toBeDefined();
});

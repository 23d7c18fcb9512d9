import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { CALLBACK_URLS } from '#app/components/payment/paymentResult';
import { phone, webPage } from '#app/phone/testing';
import { acceptTermsAnd } from '#app/screens/after-sale/testing/change';
import { payWith } from '#app/testing/cardForm';
import { CARTS, MEANS } from '#app/testing/carts';
import type { Scene } from '#app/steering/scene';
import { booking, pass, press } from '#app/testing/startApp';

const ANOTHER_BOOKING: Scene = {
  booking: booking('RETURN'),
  open: ['AfterSales', { screen: 'Booking' }],
};

async function openBankPage(kind: keyof typeof CARTS) {
  const started = await CARTS[kind]();
  await acceptTermsAnd('Pay by card');
  await payWith('4999990000002227');
  // Read while the page is open and kept, because several tests close the page before the bank
  // answers.
  const { uri } = webPage().props;
  const answer = (choice: string) =>
    fetch(uri, { method: 'POST', body: new URLSearchParams({ choice }) });

  return {
    ...started,
    accept: () => answer('accept'),
    leavePending: () => answer('pending'),
    /** As the bank's page does at its end. */
    async redirectTo(url: string) {
      act(() => void webPage().load(url));
      await pass(2000);
    },
  };
}

describe.each(['sale', 'change'] as const)('a %s', kind => {
  const isSale = kind === 'sale';

  it('with nothing to pay is confirmed, however long that takes', async () => {
    const { standIn, dispatch, currentRoute } = await CARTS[kind]();
    const { addBookingVoucher } = (isSale ? Store.Sale : Store.AfterSale).actions;
    act(() => void dispatch(addBookingVoucher('AVOIR500')));
    await pass();
    // Ending the public session brings the login into play as well. Three delays of 29 seconds in
    // a row make 87 seconds, which the 120 seconds passed below outlast.
    standIn.expire('public');
    for (const path of ['*/Token/login', '*/confirm', '*/bookingWithoutRevert'])
      standIn.play({ match: { path }, play: 'delay', ms: 29_000 });
    standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });

    await acceptTermsAnd('Continue');
    await pass(120_000);

    expect(currentRoute()?.name).toBe('BookingConfirmation');
  });

  it("is not disturbed by a look-up that was sent when the bank's page failed to load", async () => {
    const { standIn, currentRoute, accept, redirectTo } = await openBankPage(kind);
    act(() => webPage().fail());
    await pass(2000);
    expect(currentRoute()?.name).toBe('WebViewModal');

    // The second failure sends a look-up that takes 5 seconds. `redirectTo` passes only 2 of them,
    // so the answer is still due when the confirmation shows, and arrives after the traveller has
    // left.
    standIn.play({ match: { path: '*/booking*' }, play: 'delay', ms: 5000 });
    act(() => webPage().fail());
    await press('Refresh');
    await accept();
    await redirectTo(CALLBACK_URLS.returnUrl);
    expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();

    await press('Book another trip');
    await pass(5000);
    expect(currentRoute()?.name).toBe('SearchEngine');
  });

  it("says that its hold has ended while the bank's page was open", async () => {
    const { standIn, accept, redirectTo, currentRoute } = await openBankPage(kind);
    // The clock passes the end of the hold before the bank's answer and the redirect to the error
    // address, so the app has to name the hold as the cause and not the bank.
    jest.setSystemTime(Date.now() + standIn.settings().holdSeconds * 1000);
    await pass(2000);
    await accept();
    await redirectTo(CALLBACK_URLS.errorUrl);
    await pass(12_000);

    expect(currentRoute()?.name).toBe(isSale ? 'SeatsGoneModal' : 'ChangeExpiredModal');
    expect(screen.queryByText(/contact your bank/, { includeHiddenElements: true })).toBeNull();
  });

  it.each(['Payment', 'CartSummary', ...(isSale ? [] : ['CancelAfterSaleModal'])])(
    "is found paid by who left the bank's page, and returns from the bank's app to %s",
    async page => {
      const { accept, currentRoute, sales, afterSales } = await openBankPage(kind);
      fireEvent.press(screen.getByTestId('close-button'));
      await pass(2000);
      // `Payment` needs no step here, as closing the bank's page already leads there.
      // `CancelAfterSaleModal` is reached by going back, and is tried for a change only.
      act(() => {
        if (page === 'CancelAfterSaleModal') afterSales.goBack();
        if (page !== 'CartSummary') return;
        if (isSale) sales.navigate(page, {});
        else afterSales.navigate(page, {});
      });
      await pass();
      expect(currentRoute()?.name).toBe(page);

      // The bank accepts while the app is in the background and no redirect follows, so the return
      // to the front is what makes the app find out.
      phone.fire('appState', 'background');
      await accept();
      await act(async () => phone.fire('appState', 'active'));
      await pass(2000);

      expect(currentRoute()?.name).toBe('BookingConfirmation');
      expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();
    },
  );

  it('is found paid by who has tried Apple Pay while the bank was deciding', async () => {
    const { leavePending, currentRoute, sales, afterSales } = await openBankPage(kind);
    fireEvent.press(screen.getByTestId('close-button'));
    await pass(2000);
    act(() => {
      if (isSale) sales.navigate('CartSummary', {});
      else afterSales.navigate('CartSummary', {});
    });
    await pass();
    await leavePending();

    await MEANS['Apple Pay']!.pay(kind);
    expect(currentRoute()?.name).toBe('PaymentNetworkErrorModal');
    await pass(60_000);
    await act(async () => phone.fire('appState', 'active'));
    await pass(2000);
    expect(currentRoute()?.name).toBe('BookingConfirmation');
  });

  it('that turns out paid moves nobody who has gone on to another booking', async () => {
    const { standIn, accept, currentRoute, modals } = await openBankPage(kind);
    fireEvent.press(screen.getByTestId('close-button'));
    await pass(2000);
    await accept();
    // The look-up starts on the return to the front and takes 9 seconds, so the traveller is in
    // another booking when it ends; the 12 seconds passed below outlast it.
    standIn.play({ match: { path: '*/booking*' }, play: 'delay', ms: 9000 });
    await act(async () => phone.fire('appState', 'active'));

    act(() => modals.navigate('RootTabs'));
    await act(() => app.setScene(isSale ? { sale: { until: 'CartSummary' } } : ANOTHER_BOOKING));
    await pass(12_000);
    expect(currentRoute()?.name).not.toBe('BookingConfirmation');
  });
});

it('is found paid by who wants to keep the seats', async () => {
  const { standIn, accept, currentRoute } = await openBankPage('sale');
  fireEvent.press(screen.getByTestId('close-button'));
  await pass(2000);
  // Leaves at most two minutes of the hold, which brings up the offer to keep the seats. The
  // bank's acceptance comes after that, so the press is what reveals it.
  jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - 120) * 1000);
  await pass(10_000);
  // On another phone.
  await accept();

  await press('Keep my seats');
  expect(currentRoute()?.name).toBe('BookingConfirmation');
});

it('takes a change that was paid at the last moment for paid, and not for expired', async () => {
  const { standIn, accept, currentRoute } = await openBankPage('change');
  fireEvent.press(screen.getByTestId('close-button'));
  await pass(2000);
  // Accepted before the clock jumps, so the payment is in time although the app learns of it after
  // the hold has ended.
  await accept();
  jest.setSystemTime(Date.now() + standIn.settings().afterSaleHoldSeconds * 1000);
  await pass(3000);

  expect(currentRoute()?.name).toBe('BookingConfirmation');
});

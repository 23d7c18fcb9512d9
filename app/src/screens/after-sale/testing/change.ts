import { act, fireEvent, screen } from '@testing-library/react-native';
import { type AfterSaleTypes, Store } from '@zenta/core';
import { getNavigationFromPathKey } from '#app/components/after-sale/pathNavigation';
import type { Destination } from '#app/design-system/navigation';
import type { PhoneSettings } from '#app/phone/browser/settings';
import type { AfterSalesRoutes } from '#app/routes';
import { booking, pass, press, startApp } from '#app/testing/startApp';

/** The app in English, on the first step of a change to one of the stand-in's bookings. */
export async function startChange(
  bookingNumber: string,
  rules: AfterSaleTypes.TicketPathRules,
  phone?: Partial<PhoneSettings>,
) {
  const started = await startApp({
    locale: 'en-GB',
    phone,
    booking: booking(bookingNumber),
    open: ['AfterSales', { screen: 'Booking' }],
  });
  const { standIn, request, select, afterSales, currentRoute } = started;

  await act(async () => {
    const [, , firstStep] = (await request(Store.AfterSale.actions.applyTicketPath, rules)) ?? [];
    const isExchangeTunnel = select(Store.AfterSale.selectors.isExchangeTunnelSelector);
    const { name, options } = getNavigationFromPathKey(firstStep?.key, { isExchangeTunnel });
    afterSales.navigate(...([name, options] as Destination<AfterSalesRoutes>));
  });
  await pass();

  return {
    ...started,
    /** As the back end has it. */
    booked: () => standIn.state().bookings.get(bookingNumber),
    step: () => currentRoute()?.name,
  };
}

export async function pressById(testID: string, times = 1) {
  for (let pressed = 0; pressed < times; pressed++) fireEvent.press(screen.getByTestId(testID));
  await pass(0);
}

export async function acceptTermsAnd(button: string) {
  fireEvent.press(screen.getByRole('checkbox', { name: /^I have read/ }));
  await pass(0);
  await press(button);
}

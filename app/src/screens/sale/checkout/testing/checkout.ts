import { fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import type { SaleScene } from '#app/steering/saleScene';
import { pass, startApp } from '#app/testing/startApp';

type Options = Omit<NonNullable<Parameters<typeof startApp>[0]>, 'sale'> & {
  sale?: Partial<SaleScene>;
};

export const CONFIRMED = 'Your booking is confirmed!';
export const FULL_CONSENT = ['C0002', 'C0003', 'C0004', 'C0005'];

/** The app in English at one of the last steps. "PLUS" keeps the luggage suggestion away. */
export async function startAt(until: SaleScene['until'], { sale, ...options }: Options = {}) {
  const started = await startApp({
    locale: 'en-GB',
    sale: { until, family: 'PLUS', ...sale },
    ...options,
  });
  const { standIn, select } = started;
  const bookingNumber = select(Store.Sale.selectors.bookingNumberSelector) ?? '';

  return {
    ...started,
    bookingNumber,
    /** As the back end has it. */
    booked: () => standIn.state().bookings.get(bookingNumber),
    requestsTo: (ending: string) =>
      standIn.log().filter(({ path }) => path.endsWith(ending)).length,
  };
}

export const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

export async function tick(name: RegExp) {
  fireEvent.press(screen.getByRole('checkbox', { name }));
  await pass(0);
}

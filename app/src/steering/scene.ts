import { Store } from '@zenta/core';
import type { Destination } from '#app/design-system/navigation/nestedNavigation';
import type { RootRoutes } from '#app/routes';
import type { Remote } from './remote';
import { prepareSale, type SaleScene } from './saleScene';

/**
 * The state in which a test starts the app. Each part is optional, and they are set in this order.
 */
export type Scene = {
  locale?: 'fr-FR' | 'en-GB';
  /** Logs in by password. */
  customer?: { email: string; password: string; rememberMe?: boolean };
  /** Logs in to this booking and loads it, which also stores it on the device. */
  booking?: { bookingNumber: string; email: string };
  sale?: SaleScene;
  /** A route of the root stack, such as `['AfterSales', { screen: 'Booking' }]`. */
  open?: Destination<RootRoutes>;
};

/** Brings the store to a scene. Returns the routes to open, one after the other. */
export async function prepareScene(remote: Remote, scene: Scene) {
  const { locale, customer, booking, sale, open } = scene;
  const { dispatch, request } = remote;
  const destinations: Destination<RootRoutes>[] = [];

  if (locale) dispatch(Store.Locale.actions.setUserChosenLocale(locale));
  if (customer) await request(Store.User.actions.login, customer);
  if (booking) {
    await request(Store.AfterSale.actions.loginByBookingNumberAndEmail, booking);
    await request(Store.AfterSale.actions.fetchBooking, booking.bookingNumber);
  }
  if (sale) destinations.push(['Sales', { state: { routes: await prepareSale(remote, sale) } }]);
  return open ? [...destinations, open] : destinations;
}

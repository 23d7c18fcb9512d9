import { screen } from '@testing-library/react-native';
import type { Scene } from '#app/steering/scene';
import { booking } from '#app/testing/startApp';

export const EXCHANGE = /^Changer de date/;

export const pageOf = (bookingNumber: string) =>
  ({
    booking: booking(bookingNumber),
    open: ['AfterSales', { screen: 'Booking' }],
  }) satisfies Scene;

export const routeName = () => app.currentRoute()?.name;

export const buttons = (name?: RegExp) => screen.queryAllByRole('button', { name });

/** Returns the function that brings the network back. */
export function goOffline() {
  const online = globalThis.fetch;
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  return () => {
    globalThis.fetch = online;
  };
}

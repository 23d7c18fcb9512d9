import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { booking, pass, press, startApp } from '#app/testing/startApp';

const { selectors } = Store.AfterSale;

it('cancels one train of two, shows it as cancelled, and offers the other', async () => {
  const { select, afterSales, standIn } = await startApp({
    locale: 'en-GB',
    booking: booking('REFUND'),
    open: ['AfterSales', { screen: 'Booking' }],
  });
  const [first, second] = select(selectors.bookingSelector)!.outbound.segments;
  const cancel = async (id: string) => {
    await press(/^Cancel and get a refund/);
    fireEvent.press(screen.getByTestId(id));
    await pass(0);
    await press('Continue');
  };

  await cancel(first!.serviceIdentifier);
  act(() => afterSales.navigate('Booking'));
  await pass();
  await press(/Details/);
  expect(screen.getByText('This train has been cancelled')).toBeVisible();
  const cart = select(selectors.cartRecapSelector).outbound!;
  expect(cart.passengersSummary.adults?.price).toBe(cart.passengers.adults.totalPrice);

  await cancel(second!.serviceIdentifier);
  const legs = standIn.state().bookings.get('REFUND')!.cart.outbound.legs;
  expect(legs.map(({ isCancelled }) => isCancelled)).toEqual([true, true]);
});

import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import { booking, customer, pass, press } from '#app/testing/startApp';
import { FULL_CONSENT, shows, startAt } from './testing/checkout';

const SAVE_TRIP = 'Save this journey as a favourite';

const calendarTitles = () =>
  callsOf('calendar', 'createEvent').map(([event]) => (event as { title: string }).title);

async function closeCalendar(error?: Error) {
  act(() => phone.fire('calendarClose', error));
  await pass(0);
}

it('keeps the booking on the device, also when the first read of it fails', async () => {
  const { standIn, sales, select, bookingNumber } = await startAt('Payment');
  const isKept = () => JSON.stringify(select(state => state.savedBookings)).includes(bookingNumber);
  standIn.setOffline(true);

  act(() => sales.navigate('BookingConfirmation', { isPaymentPending: true }));
  await pass();
  expect(isKept()).toBe(false);

  standIn.setOffline(false);
  await press('Refresh');
  expect(isKept()).toBe(true);
});

it('reloads the booking before it opens its page, unless the traveller has left', async () => {
  const { standIn, bookingNumber, afterSales } = await startAt('BookingConfirmation');
  const reload = { path: '/Sale/*/booking' };
  const pressNumber = () => press(/^Your booking number/);

  standIn.play({ match: reload, play: 'cutBefore' });
  await pressNumber();
  await press('Refresh');
  await pressNumber();
  expect(app.currentRoute()).toMatchObject({ name: 'Booking', params: { bookingNumber } });

  act(() => afterSales.goBack());
  await pass();
  standIn.play({ match: reload, play: 'delay', ms: 5000 });
  await pressNumber();
  await press('Book another trip');
  await pass(5000);
  expect(app.currentRoute()).toMatchObject({ name: 'SearchEngine' });
});

it('does not show a booking that was opened earlier in place of the new one', async () => {
  const { standIn, select } = await startAt('BookingConfirmation', { booking: booking('ONEWAY') });
  standIn.play({ match: { path: '*ByMail' }, play: 'cutBefore' });

  await press(/^Your booking number/);

  expect(app.currentRoute()?.name).toBe('Booking');
  expect(select(Store.AfterSale.selectors.bookingNumberSelector)).not.toBe('ONEWAY');
});

it.each([
  ['paid', false, 1],
  ['pending', true, 0],
])(
  'calls a %s booking paid, and reports its purchase, only once it is',
  async (_, isPending, purchases) => {
    const { sales } = await startAt('Payment', { phone: { consentGiven: FULL_CONSENT } });

    act(() => sales.navigate('BookingConfirmation', { isPaymentPending: isPending }));
    await pass();

    expect(screen.queryAllByText('Total paid by credit card')).toHaveLength(purchases);
    const events = phone.calls.map(({ args: [name] }) => name);
    expect(events.filter(name => name === 'purchase')).toHaveLength(purchases);
    expect(events).toEqual(expect.arrayContaining(['booked_trip_2', 'downloaded_ticket_trains']));
  },
);

it('opens one calendar dialog after the other, stops at an error, and shares the trip', async () => {
  await startAt('BookingConfirmation', { sale: { inboundInDays: 20 } });

  await press('Add to my calendar');
  expect(calendarTitles()).toHaveLength(1);
  await closeCalendar();
  await closeCalendar();
  const [outbound, inbound] = calendarTitles();
  expect(inbound?.split(' - ').reverse().join(' - ')).toBe(outbound);

  const warn = jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  await press('Add to my calendar');
  await closeCalendar(new Error('No permission'));
  expect(calendarTitles()).toHaveLength(3);
  expect(warn).toHaveBeenCalledWith('Add Calendar Event failed ', expect.any(Error));

  await press('Share my trip');
  expect(callsOf('sharing', 'share')).toEqual([[expect.stringMatching(/^I booked this trip/)]]);
  expect(shows(SAVE_TRIP)).toBe(false);
});

it('saves the trip as a favourite of a customer who has room for it', async () => {
  const { standIn, select, sales } = await startAt('BookingConfirmation', {
    customer: customer('bruno'),
    sale: { to: 'lyonCentre' },
  });
  const add = async () => {
    fireEvent(screen.getByPlaceholderText('Family weekend'), 'submitEditing');
    await pass();
  };
  fireEvent.changeText(screen.getByPlaceholderText('Family weekend'), 'Grandma');

  standIn.play({ match: { path: '*/updateAccount' }, play: 'silence' });
  await add();
  act(() => sales.navigate('Tickets', { isAfterSale: false }));
  await pass(70_000);
  expect(app.currentRoute()?.name).toBe('Tickets');
  act(() => sales.goBack());
  await pass();
  await press('Refresh');
  await add();

  expect(shows(/^Saved!/) && shows('Grandma')).toBe(true);
  expect(select(Store.User.selectors.userFavouriteJourneysSelector)).toHaveLength(2);
});

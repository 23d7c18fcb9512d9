import { nativeCalls, resetDevice } from '#app/testing/native/device';
import { calendar } from './calendar';

beforeEach(resetDevice);

it('opens the dialog of each train after the one before has closed', async () => {
  const train = { startDate: '2026-05-05T08:00:00.000Z', endDate: '', location: '', notes: '' };

  const addBoth = async () => {
    await calendar.createEvent({ ...train, title: 'Outbound' });
    await calendar.createEvent({ ...train, title: 'Return' });
  };
  const added = addBoth();
  added.catch(() => {});
  await jest.advanceTimersByTimeAsync(2000);
  await added;

  expect(nativeCalls('ExpoCalendar', 'createEventInCalendarAsync').at(-1)).toMatchObject([
    { title: 'Return' },
  ]);
});

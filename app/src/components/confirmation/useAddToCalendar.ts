import { useIntl } from '#app/intl';
import { calendar } from '#app/phone/device/calendar';
import { calendarEvents, type Trip } from './calendarEvents';

export function useAddToCalendar(trip: Trip) {
  const { t } = useIntl();

  /** One dialog for each train, each after the one before has closed. */
  async function addEventsToCalendar() {
    try {
      for (const event of calendarEvents(trip, t)) await calendar.createEvent(event);
    } catch (error) {
      console.warn('Add Calendar Event failed ', error);
    }
  }

  return { addEventsToCalendar };
}

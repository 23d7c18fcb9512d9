import { phone } from '#app/phone/browser/phone';
import type { Calendar } from './calendar.types';

export const calendar: Calendar = {
  async createEvent(event) {
    phone.record('calendar', 'createEvent', event);
    const { showCalendarSheet } = await import('#app/phone/browser/sheets');
    await showCalendarSheet(event);
  },
};

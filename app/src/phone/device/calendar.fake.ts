import { phone } from '#app/phone/browser/phone';
import type { Calendar } from './calendar.types';

/** The dialog stays open until a test fires "calendarClose", with an error or without. */
export const calendar: Calendar = {
  createEvent: event =>
    new Promise((resolve, reject) => {
      phone.record('calendar', 'createEvent', event);
      const stop = phone.on('calendarClose', error => {
        stop();
        if (error) reject(error);
        else resolve();
      });
    }),
};

import type { CalendarEvent } from '#app/phone/device/calendar.types';
import { button, element } from './element';
import { phone } from './phone';
import { openSheet } from './sheet';

const timeOf = (instant: string) =>
  new Date(instant).toLocaleString('en-GB', { dateStyle: 'medium', timeStyle: 'short' });

/** Resolves when the sheet has closed. */
export const showCalendarSheet = (event: CalendarEvent) =>
  new Promise<void>(resolve => {
    const leave = () => {
      close();
      resolve();
    };
    const save = () => {
      phone.record('calendar', 'save', event.title);
      leave();
    };

    const close = openSheet({
      title: 'New event',
      lang: 'en',
      onEscape: leave,
      content: [
        element('p', {}, element('b', {}, event.title)),
        element('p', {}, `${timeOf(event.startDate)} to ${timeOf(event.endDate)}`),
        element('p', {}, event.location),
        ...event.notes.split('\n').map(line => element('small', {}, line)),
        element(
          'div',
          { className: 'actions' },
          button('Cancel', leave),
          button('Save', save, 'filled'),
        ),
      ],
    });
  });

import { box, circle, times } from '#core/assets/drawing/shapes';
import { accent, accentDot, ink, ring } from './pen';

export const clock = [ring, accent('M12 6.5V12l3.7 2.3')];
export const hourglass = [
  ink('M5 2.8h14M5 21.2h14M7 2.8V6c0 3 5 4.5 5 6s-5 3-5 6v3.2M17 2.8V6c0 3-5 4.5-5 6s5 3 5 6v3.2'),
  accent('M10.5 18h3'),
];
export const waitingList = [
  ink(
    'M9.5 21H6a2.5 2.5 0 0 1-2.5-2.5V5A2.5 2.5 0 0 1 6 2.5h9.5A2.5 2.5 0 0 1 18 5v3.5M7 7h7.5M7 11h4M7 15h1.5',
  ),
  accent(circle(16.7, 16.5, 5), 'M16.7 14v2.5l1.7 1.1'),
];

const calendar = ink(box(3, 4.5, 18, 17, 2.5), 'M8 2.3v4M16 2.3v4');
const header = ink('M3 9.5h18');
const week = (y: number) => times(3, day => accentDot(7.5 + 4.5 * day, y, 1.15));

export const date = [calendar, header, accentDot(8.5, 14.5, 1.9)];
export const days = [calendar, header, accent('M7.5 13.5v4M12 13.5v4M16.5 13.5v4')];
export const month = [calendar, header, ...week(13.5), ...week(17.5)];
export const outboundDate = [calendar, accent('M7.5 13.5h9M13 10l3.5 3.5L13 17')];
export const inboundDate = [calendar, accent('M16.5 13.5h-9M11 10l-3.5 3.5L11 17')];
export const promoDate = [
  calendar,
  accent('M15.3 9.8l-6.6 7.4'),
  accentDot(8.8, 10.7, 1.5),
  accentDot(15.2, 16.3, 1.5),
];

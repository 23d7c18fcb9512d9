import { box, circle, solid, TINT } from '#core/assets/drawing/shapes';
import { accent, accentDot, dot, ink } from './pen';

export const trainFront = [
  ink(
    'M5 7a4.5 4.5 0 0 1 4.5-4.5h5A4.5 4.5 0 0 1 19 7v8.5a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3zM5 11h14M10.5 6h3M8.5 18.5l-2 3.3M15.5 18.5l2 3.3',
  ),
  accentDot(8.8, 14.7),
  accentDot(15.2, 14.7),
];
export const train = [
  accent('M2 11h4.5V6M11.5 6v3a2 2 0 0 0 2 2h6'),
  ink('M2 5.5h9c5 0 9 4 10.7 8a2.2 2.2 0 0 1-2 3H2M2 20.5h20'),
];
export const station = [
  ink(
    'M2 21.5h20M3.5 21.5V8.5L12 2.5l8.5 6v13',
    box(8, 9.5, 8, 8.5, 2.5),
    'M9.5 18l-1 3.5M14.5 18l1 3.5',
  ),
  accent('M8.8 14h6.4'),
];

const pinOutline = 'M12 22c-5-4.5-7.5-8.3-7.5-12a7.5 7.5 0 0 1 15 0c0 3.7-2.5 7.5-7.5 12z';
export const origin = [ink(circle(12, 12, 8.5)), accentDot(12, 12, 3.8)];
export const pin = [ink(pinOutline), accent(circle(12, 10, 2.6))];
export const solidPin = [solid(TINT, pinOutline, circle(12, 10, 3)), ink(pinOutline)];
export const newPin = [ink(pinOutline), accent('M12 7v6M9 10h6')];
export const locate = [
  ink(circle(12, 12, 7), 'M12 2v3M12 19v3M2 12h3M19 12h3'),
  accentDot(12, 12, 2.8),
];
export const journey = [
  ink(circle(5, 19, 2.3), 'M7.3 19H17a3 3 0 0 0 0-6H7.5a3 3 0 0 1 0-6H11'),
  accent('M18 10c-2.4-2.2-3.5-3.6-3.5-5a3.5 3.5 0 0 1 7 0c0 1.4-1.1 2.8-3.5 5z'),
];
export const france = [
  ink(
    'M13 2l3.5 3 4.5 1.5-.7 3.5-1.8 2.3 1.2 2 .8 3.7-2.5 2-3.5-.8-1.5 2.5-7-2 1.2-6.2-1.7-3L2 8.7l.3-1.7 4.7.2V4.8l2.7.7z',
  ),
];

const seatProfile =
  'M6 2.8c1.5-.4 2.6.3 2.9 1.7L10.7 13H17a2.2 2.2 0 0 1 0 4.5H9.2a2.7 2.7 0 0 1-2.6-2.1L4.5 5.4c-.3-1.3.3-2.3 1.5-2.6z';
export const seat = [ink(seatProfile, 'M12.5 17.5v4M8.5 21.5h8'), accent('M13 9.5h4')];
export const wideSeat = [ink(seatProfile, 'M12.5 17.5v4M8.5 21.5h8'), accent('M17 3.5v6M14 6.5h6')];
export const bench = [
  ink(
    box(3.5, 4.5, 17, 6, 2),
    box(2, 13.5, 20, 3.5, 1.5),
    'M7 10.5v3M17 10.5v3M5.5 17v3.5M18.5 17v3.5',
  ),
];
export const seatMap = [
  ink(box(3, 3, 7, 7, 2), box(3, 14, 7, 7, 2), box(14, 14, 7, 7, 2)),
  solid(TINT, box(13, 2, 9, 9, 3)),
];

const armchair = ink(
  'M6 12V5.5a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3V12M6.5 16v-2a2 2 0 0 0-4 0v3.5a2 2 0 0 0 2 2h15a2 2 0 0 0 2-2V14a2 2 0 0 0-4 0v2zM6 19.5v2M18 19.5v2',
);
export const standardSeat = [armchair, accent('M10 6.5h4')];
export const seatWithSocket = [armchair, accent('M12.8 5.8 10 9.4h4L11.2 13')];
export const takenSeat = [armchair, accent('M9.7 6.7l4.6 4.6M14.3 6.7l-4.6 4.6')];

export const plug = [ink('M6 8h12v3.5a6 6 0 0 1-12 0zM12 17.5V22'), accent('M9 2.5V8M15 2.5V8')];
export const wifi = [
  ink('M2 8.7a14.5 14.5 0 0 1 20 0M5.3 12.5a9.7 9.7 0 0 1 13.4 0M8.7 16.2a4.8 4.8 0 0 1 6.6 0'),
  dot(12, 19.8, 1.5),
];
export const film = [ink(box(2.5, 4, 19, 16, 3)), accent('M10 8.7v6.6l5.3-3.3z')];
export const quiet = [
  ink('M20.5 14.5A9 9 0 1 1 9.5 3.3a8.6 8.6 0 0 0 11 11.2z'),
  accent('M15 4h4l-4 4.5h4'),
];

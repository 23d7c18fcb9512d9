import { box, circle, line, solid, times, TINT, turned } from '#core/assets/drawing/shapes';
import { accent, accentDot, dot, ink, ring } from './pen';

export const cross = [ink('M5 5l14 14M19 5 5 19')];
export const check = [ink('M4 12.5l5.5 5.5L20 6.5')];
export const plus = [ink('M12 4v16M4 12h16')];
export const minus = [ink('M4 12h16')];
export const more = [dot(4.5, 12, 2.2), dot(12, 12, 2.2), dot(19.5, 12, 2.2)];
export const menu = [ink('M3.5 6h17M3.5 12h17M3.5 18h17')];
export const bullet = [dot(12, 12, 4)];
export const status = [dot(12, 12, 12)];
export const loader = [ink('M21 12a9 9 0 1 1-9-9')];

export const valid = [ring, accent('M7.5 12.3l3.2 3.2 5.8-6.5')];
export const add = [ring, accent('M12 7.5v9M7.5 12h9')];
export const info = [ring, accent('M12 11.3V17'), accentDot(12, 7.6, 1.3)];
// The letter runs against the disc's direction, which cuts it out.
export const boldInfo = [
  solid(TINT, circle(12, 12, 11), box(10.5, 10.3, 3, 8, 1.5), box(10.2, 5.2, 3.6, 3.6, 1.8)),
];
export const attention = [ring, accent('M12 7v5.7'), accentDot(12, 16.4, 1.3)];
export const alert = [
  ink('M10.2 4.1a2.1 2.1 0 0 1 3.6 0l8 13.8A2.1 2.1 0 0 1 20 21H4a2.1 2.1 0 0 1-1.8-3.1z'),
  accent('M12 9v4.7'),
  accentDot(12, 17.2),
];
export const question = [
  ring,
  accent('M9 9.4a3 3 0 1 1 4.6 2.5c-1 .6-1.6 1-1.6 1.7'),
  accentDot(12, 17),
];
export const success = [
  ink(circle(12, 12, 6.5)),
  accent('M9.2 12.2l2 2 3.7-4.2'),
  ...times(8, ray => turned(45 * ray, 12, 12, accent('M12 1.3v1.5'))),
];

const face = [ring, dot(8.7, 9.7), dot(15.3, 9.7)];
export const happy = [...face, accent('M7.8 14.2a4.8 4.8 0 0 0 8.4 0')];
export const unhappy = [...face, accent('M8.2 16.6a4.6 4.6 0 0 1 7.6 0')];

const starOutline = 'M12 2.8l2.9 6 6.5.9-4.7 4.6 1.1 6.5-5.8-3.1-5.8 3.1 1.1-6.5L2.6 9.7l6.5-.9z';
export const star = [solid(TINT, starOutline), line(TINT, 1.5, starOutline)];
export const heart = [
  ink('M12 20.5C6 16.5 2.5 13 2.5 9A5 5 0 0 1 12 6.8 5 5 0 0 1 21.5 9c0 4-3.5 7.5-9.5 11.5z'),
];
export const lightBulb = [
  ink('M9 17.5c0-3-3.5-4-3.5-8.5a6.5 6.5 0 0 1 13 0c0 4.5-3.5 5.5-3.5 8.5z'),
  accent('M10 21.2h4M9 9a3 3 0 0 1 3-3'),
];

export const search = [ink(circle(10.5, 10.5, 7.2)), accent('M16 16l5 5')];
export const pen = [
  ink('M3.5 20.5l1.2-5.4L16 3.8a2.2 2.2 0 0 1 3.1 0l1.1 1.1a2.2 2.2 0 0 1 0 3.1L8.9 19.3z'),
  accent('M14 6l4 4'),
];
export const trash = [
  ink(
    'M3.5 6.5h17M8.5 6.5V4.5A1.5 1.5 0 0 1 10 3h4a1.5 1.5 0 0 1 1.5 1.5v2M5.5 6.5l.9 12.7A2 2 0 0 0 8.4 21h7.2a2 2 0 0 0 2-1.8l.9-12.7',
  ),
  accent('M10 11v5.5M14 11v5.5'),
];
export const copy = [
  ink(box(8.5, 8.5, 12.5, 12.5, 2.5)),
  accent('M4.8 15.4A2.5 2.5 0 0 1 3 13V5.5A2.5 2.5 0 0 1 5.5 3H13a2.5 2.5 0 0 1 2.4 1.8'),
];
export const settings = [
  ...times(6, tooth =>
    turned(60 * tooth, 12, 12, ink('M8.4 5.76 9.7 5.2l.5-2.9h3.6l.5 2.9 1.3.56')),
  ),
  accent(circle(12, 12, 3)),
];

const eye = ink('M2 12c2.3-4.5 5.7-7 10-7s7.7 2.5 10 7c-2.3 4.5-5.7 7-10 7s-7.7-2.5-10-7z');
export const visible = [eye, accent(circle(12, 12, 3))];
export const hidden = [eye, accent('M4 3.5l16 17M9.6 10.2a3 3 0 0 0 4.3 4.1')];

export const bell = [
  ink('M4 17.5c1.5-1.6 2-3.5 2-8a6 6 0 0 1 12 0c0 4.5.5 6.4 2 8zM12 2.2v1.3'),
  accent('M9.8 20.7a3 3 0 0 0 4.4 0'),
];
export const mail = [ink(box(2.5, 4.5, 19, 15, 2.5)), accent('M6 8.5l6 4.5 6-4.5')];
export const news = [
  ink(
    'M7 18V5.5a2 2 0 0 1 2-2h10.5a2 2 0 0 1 2 2V18a2.5 2.5 0 0 1-2.5 2.5H4.8A2.3 2.3 0 0 1 2.5 18v-7H7M7 18a2.3 2.3 0 0 1-2.2 2.5',
  ),
  accent('M11 8h6.5M11 12h6.5M11 16h3.5'),
];
export const key = [
  ink(circle(7.5, 16, 4.8), 'M11 12.5 20.5 3'),
  accent('M18.3 5.2l3 3M15 8.5l2.3 2.3'),
];
export const lock = [
  ink(box(4, 10, 16, 11.5, 2.5), 'M7.5 10V7a4.5 4.5 0 0 1 9 0v3'),
  accent('M12 15v3'),
  accentDot(12, 14.6, 1.6),
];
export const camera = [
  ink(
    'M2.5 9.5A2.5 2.5 0 0 1 5 7h2.3L9 4h6l1.7 3H19a2.5 2.5 0 0 1 2.5 2.5v8A2.5 2.5 0 0 1 19 20H5a2.5 2.5 0 0 1-2.5-2.5z',
  ),
  accent(circle(12, 13, 3.4)),
];
export const headset = [
  ink('M4.5 11v-.8a7.5 7.5 0 0 1 15 0v.8M19.5 17.5c0 2.5-2 3.8-5.5 3.8'),
  accent(box(2.5, 11, 4.5, 6.5, 2), box(17, 11, 4.5, 6.5, 2)),
  accentDot(13, 21.3, 1.6),
];
export const roadworks = [
  ink('M5.5 20.5 10.5 3.5h3l5 17M2.5 20.5h19'),
  accent('M8.9 9.5h6.2M7.3 15h9.4'),
];

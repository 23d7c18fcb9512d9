import { box, circle, oval, solid, ACCENT, turned } from '#core/assets/drawing/shapes';
import { accent, dot, ink, ring } from './pen';

export const account = [ring, accent(circle(12, 9.5, 3.2)), ink('M5.7 19.3a7 7 0 0 1 12.6 0')];
export const adult = [
  accent(circle(12, 6.7, 4.2)),
  ink('M4 21.5v-1A6.5 6.5 0 0 1 10.5 14h3a6.5 6.5 0 0 1 6.5 6.5v1'),
];
export const child = [
  accent(circle(12, 6.5, 3.3)),
  ink('M5.5 10.5l4.5 3h4l4.5-3M12 13.5V17M8.5 21.5 12 17l3.5 4.5'),
];
export const baby = [
  ink('M4 11a8.2 8.2 0 0 1 16 0 2 2 0 0 1 0 4 8.3 8.3 0 0 1-16 0 2 2 0 0 1 0-4z'),
  accent('M12 4.6c-2 1.4-1 3.9 1.2 3.2M9.8 16.2a3.2 3.2 0 0 0 4.4 0'),
  dot(8.8, 12.3),
  dot(15.2, 12.3),
];
export const group = [
  ink(circle(9, 8, 3.6), 'M2 20.5a6 6 0 0 1 6-6h2a6 6 0 0 1 6 6'),
  accent('M15.8 4.6a3.6 3.6 0 0 1 0 6.8M18.3 15a6 6 0 0 1 3.7 5.5'),
];
export const traveller = [
  ink(circle(8, 4.8, 2.5), 'M4 15v-2.5A2.5 2.5 0 0 1 6.5 10h3l4 2.5h4M6.3 14v7.5M9.7 14v7.5'),
  accent(box(14.5, 15.5, 6.5, 6, 1.5), 'M17.7 12.5v3'),
];
export const walking = [
  dot(13.5, 3.8, 2.2),
  ink('M12.5 8.5 11 14l3.5 3 .8 4.5M11 14l-1.2 4L7 21.5M6.5 13l1.5-3.3 4.5-1.2 2.3 3.3 3.2 1'),
];
export const wheelchair = [
  dot(10, 3.8, 2.2),
  ink('M10 7.5l.7 7h6l2.6 5.5 2.2-.9M10.4 10.5h5.1'),
  accent('M6.8 10.3a6 6 0 1 0 7.7 7.9'),
];

export const paw = [
  ink(
    'M12 12c-3 0-3.5 2.5-5.2 4.3-1.8 2-.5 4.7 2 4.4 1.3-.2 2-.6 3.2-.6s1.9.4 3.2.6c2.5.3 3.8-2.4 2-4.4C15.5 14.5 15 12 12 12z',
  ),
  solid(ACCENT, oval(8.8, 6, 2.2, 3), oval(15.2, 6, 2.2, 3)),
  turned(-20, 4, 11.5, solid(ACCENT, oval(4, 11.5, 2, 2.6))),
  turned(20, 20, 11.5, solid(ACCENT, oval(20, 11.5, 2, 2.6))),
];
export const cat = [
  ink('M4 10V3.5l5 3a10 10 0 0 1 6 0l5-3V10c2.5 6-1.5 10.5-8 10.5S1.5 16 4 10z'),
  dot(8.5, 12.5),
  dot(15.5, 12.5),
  accent('M10.8 15.7l1.2 1 1.2-1'),
];
export const dog = [
  ink(
    'M5 11h7.5L15 3l2 2.8 5 1.7v1.5a1.5 1.5 0 0 1-1.5 1.5H18V21h-3l-1-4.5H9L7.5 21h-3v-9.5C3 10.5 2.3 9 2.3 7',
  ),
  accent('M13.3 9.5l4 2.8'),
];

import { circle, mirrored, turned } from '#core/assets/drawing/shapes';
import { accent, GRID, ink, ring } from './pen';

const chevron = ink('M8.5 4l8 8-8 8');
export const chevronRight = [chevron];
export const chevronDown = [turned(90, 12, 12, chevron)];
export const chevronLeft = [turned(180, 12, 12, chevron)];
export const chevronUp = [turned(270, 12, 12, chevron)];

const caret = ink('M9.5 6l6 6-6 6');
export const caretRight = [caret];
export const caretDown = [turned(90, 12, 12, caret)];
export const caretLeft = [turned(180, 12, 12, caret)];
export const caretUp = [turned(270, 12, 12, caret)];

export const handleDown = [ink('M3 9.5l9 5 9-5')];
export const handleUp = [ink('M3 14.5l9-5 9 5')];

const arrow = ink('M3 12h18M15 6l6 6-6 6');
export const right = [arrow];
export const down = [turned(90, 12, 12, arrow)];
export const up = [turned(270, 12, 12, arrow)];
export const shortRight = [ink('M5 12h14M14 7l5 5-5 5')];
export const shortLeft = [mirrored(GRID, ...shortRight)];

export const exchange = [ink('M4 7.5h16M16 3.5l4 4-4 4'), accent('M20 16.5H4M8 12.5l-4 4 4 4')];
export const swap = [turned(90, 12, 12, ...exchange)];
export const bothWays = [ink('M2.5 12h19M7 7.5 2.5 12 7 16.5M17 7.5l4.5 4.5-4.5 4.5')];
export const again = [ink('M20.2 14.2A8.5 8.5 0 1 1 18.6 6.6L20.5 9M20.5 3.5V9H15')];
export const flexibility = [
  ink('M3.5 10.5A8.6 8.6 0 0 1 19.5 7.8M20 3v5h-5'),
  accent('M20.5 13.5A8.6 8.6 0 0 1 4.5 16.2M4 21v-5h5'),
];
export const go = [ring, accent('M7 12h10M13 8l4 4-4 4')];

export const download = [
  ink('M3.5 16v2.5A2.5 2.5 0 0 0 6 21h12a2.5 2.5 0 0 0 2.5-2.5V16'),
  accent('M12 3v12.5M7 10.5l5 5 5-5'),
];
export const external = [
  ink('M10 5H6a2.5 2.5 0 0 0-2.5 2.5V18A2.5 2.5 0 0 0 6 20.5h10.5A2.5 2.5 0 0 0 19 18v-4'),
  accent('M11 13l9.5-9.5M14.5 3.5h6v6'),
];
export const share = [
  ink('M8.2 10.6l7.1-4M8.2 13.4l7.1 4', circle(5.7, 12, 2.8)),
  accent(circle(17.8, 5.2, 2.8), circle(17.8, 18.8, 2.8)),
];
export const logIn = [
  ink('M14 3h4a2.5 2.5 0 0 1 2.5 2.5v13A2.5 2.5 0 0 1 18 21h-4'),
  accent('M3 12h12M10.5 7.5 15 12l-4.5 4.5'),
];
export const logOut = [
  ink('M10 3H6a2.5 2.5 0 0 0-2.5 2.5v13A2.5 2.5 0 0 0 6 21h4'),
  accent('M9 12h12M16.5 7.5 21 12l-4.5 4.5'),
];

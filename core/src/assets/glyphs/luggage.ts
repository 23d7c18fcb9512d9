import { box, circle } from '#core/assets/drawing/shapes';
import { accent, ink } from './pen';

export const handbag = [
  ink('M5.5 9h13l1.9 9.6a2 2 0 0 1-2 2.4H5.6a2 2 0 0 1-2-2.4z'),
  accent('M8.5 12.5V7a3.5 3.5 0 0 1 7 0v5.5'),
];
export const cabinBag = [
  ink(box(5.5, 8, 13, 12, 2.5), 'M8.5 20v1.8M15.5 20v1.8M10 8V2.5M14 8V2.5M8.5 2.5h7'),
  accent('M10 11.8v4.4M14 11.8v4.4'),
];
export const largeBag = [
  ink(
    box(3, 6, 18, 14, 2.5),
    'M7 20v1.8M17 20v1.8M8.5 6V4a1.5 1.5 0 0 1 1.5-1.5h4A1.5 1.5 0 0 1 15.5 4v2',
  ),
  accent('M8 10v6M12 10v6M16 10v6'),
];
export const stroller = [
  ink(
    'M3 10h14.5a6 6 0 0 1-6 6H9a6 6 0 0 1-6-6zM17.5 10l1-3.5h3',
    circle(6.5, 20, 1.7),
    circle(14.5, 20, 1.7),
  ),
  accent('M3 10a7.5 7.5 0 0 1 7.5-7.5V10'),
];

export const bike = [
  ink(circle(5.3, 15.5, 3.9), circle(18.7, 15.5, 3.9)),
  accent('M5.3 15.5 9 9.5h7.5l-4.5 6L8 6.5M6.5 6.5h3.5M18.7 15.5 15.3 5H18'),
];
export const bikeInBag = [
  ink(
    'M1.5 18.5v-6A6.5 6.5 0 0 1 8 6h8a6.5 6.5 0 0 1 6.5 6.5v6A2.5 2.5 0 0 1 20 21H4a2.5 2.5 0 0 1-2.5-2.5zM9 6a3 3.3 0 0 1 6 0',
  ),
  accent(
    circle(7.3, 15.5, 2.4),
    circle(16.7, 15.5, 2.4),
    'M9.7 15.5H12l3-4M9 11h1.5l1.5 4.5M16 13l-1.5-3.5H16',
  ),
];
export const bikeOnHook = [
  ink(
    circle(6, 17.8, 3.7),
    circle(18, 17.8, 3.7),
    'M6 17.8l3-5.3h7.2L12 17.8 8.3 11M18 17.8l-2.5-7.3h2',
  ),
  accent('M12 1.5v2.3a2.4 2.4 0 1 1-2.4 2.4'),
];

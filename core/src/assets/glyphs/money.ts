import { box, circle } from '#core/assets/drawing/shapes';
import { accent, accentDot, ink, ring } from './pen';

export const euro = [ring, accent('M16 8.2a4.4 5 0 1 0 0 7.6M6.5 10.6h6M6.5 13.4h6')];

const card = ink(box(2, 4.5, 20, 15, 2.5));
export const bankCard = [card, accent('M2.9 9.5h18.2M6 15.5h4')];
export const discountCard = [
  card,
  accent(circle(8.3, 10.2, 1.6), 'M5.5 16a2.9 2.5 0 0 1 5.6 0'),
  ink('M14.5 10h4M14.5 14h2.5'),
];
export const militaryCard = [
  card,
  accent('M5.5 11.5l3-2.5 3 2.5M5.5 15.5l3-2.5 3 2.5'),
  ink('M14.5 10h4M14.5 14h2.5'),
];

const cardWithBadge = [
  ink(
    'M9.5 17H4a2.5 2.5 0 0 1-2.5-2.5V6A2.5 2.5 0 0 1 4 3.5h14A2.5 2.5 0 0 1 20.5 6v3.8M1.5 8h19M5 13h3',
  ),
  accent(circle(17.3, 16.8, 5.2)),
];
export const cardAccepted = [...cardWithBadge, accent('M15 17l1.7 1.7 3-3.5')];
export const cardPending = [...cardWithBadge, accent('M17.3 14.2v2.6l1.8 1.2')];
export const cardRefused = [...cardWithBadge, accent('M15.5 15l3.6 3.6M19.1 15l-3.6 3.6')];

const coupon = ink(
  'M2 7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v2.5a2.5 2.5 0 0 0 0 5V17a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-2.5a2.5 2.5 0 0 0 0-5z',
);
export const ticket = [
  coupon,
  accent('M8 10h3.5M8 14h3.5'),
  accentDot(15.5, 8.5, 1),
  accentDot(15.5, 12, 1),
  accentDot(15.5, 15.5, 1),
];
export const voucher = [
  coupon,
  accent('M15 8.7l-6 6.6'),
  accentDot(9.2, 9.3, 1.4),
  accentDot(14.8, 14.7, 1.4),
];

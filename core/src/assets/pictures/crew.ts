import { GREEN, NAVY, PINK, SKY, SLATE, WHITE, YELLOW } from '#core/assets/drawing/paints';
import { at, box, circle, drawing, line, solid, times } from '#core/assets/drawing/shapes';
import { conductor, figure, halfLength, inspector } from './figure';
import { halo, phone, shadow, sparkle } from './props';

export const welcoming = drawing(
  90,
  120,
  shadow(43, 116, 28),
  at(43, 0, 1, ...figure(conductor, { left: 'hip', right: 'wave' })),
);

export const portrait = drawing(
  120,
  120,
  halo(60, 60, 58),
  at(
    60,
    2,
    1.35,
    ...figure(conductor, { left: 'hip', right: 'wave', legs: halfLength(conductor) }),
  ),
);

const validTicket = [
  solid(YELLOW, box(20, 12, 28, 19, 3)),
  solid(WHITE, circle(34, 21.5, 6.5)),
  line(GREEN, 2, 'M31 21.5l2.2 2.3 4-4.5'),
];
export const approving = drawing(
  120,
  120,
  halo(60, 62, 54),
  shadow(56, 116, 32),
  at(56, 0, 1, ...figure(inspector, { left: 'hip', right: 'wave', holding: validTicket })),
  sparkle(22, 34, 1.4),
  sparkle(104, 50),
);

export const apologising = drawing(
  120,
  120,
  halo(60, 62, 54),
  shadow(60, 116, 32),
  at(
    60,
    0,
    1,
    ...figure(inspector, {
      left: 'shrug',
      right: 'shrug',
      mood: 'sorry',
      holding: [at(32, 54, 1, ...phone)],
    }),
  ),
);

const spanner = [line(SLATE, 4.5, 'M30 42V20'), line(SLATE, 4.5, 'M24.5 9v4a5.5 5.5 0 0 0 11 0V9')];
export const repairing = drawing(
  96,
  120,
  halo(48, 64, 47),
  shadow(48, 116, 44),
  solid(PINK, 'M68 113l8-30h5l8 30z'),
  solid(WHITE, 'M73.6 92h9.8l2.1 8h-14z'),
  line(NAVY, 3.5, 'M66 114h25'),
  at(38, 0, 1, ...figure(conductor, { left: 'hip', right: 'wave', holding: spanner })),
);

export const beforeCalendar = drawing(
  160,
  100,
  shadow(80, 97, 74),
  solid(SKY, box(68, 16, 82, 80, 8)),
  solid(PINK, 'M68 36V24a8 8 0 0 1 8-8h66a8 8 0 0 1 8 8v12z'),
  line(NAVY, 4, 'M88 10v12M130 10v12'),
  solid(
    WHITE,
    ...times(12, day => box(76 + 17.5 * (day % 4), 43 + 16.5 * Math.floor(day / 4), 13, 12, 3)),
  ),
  solid(YELLOW, circle(141, 80, 17)),
  solid(WHITE, circle(141, 80, 13)),
  line(NAVY, 2.5, 'M141 72v8l5 4'),
  at(36, 0, 0.83, ...figure(conductor, { left: 'hip', right: 'shrug' })),
);

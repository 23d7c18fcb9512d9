import { word } from '#core/assets/drawing/lettering';
import {
  BLUE,
  GREEN,
  NAVY,
  PALE_BLUE,
  PINK,
  SKY,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import {
  box,
  circle,
  drawing,
  line,
  oval,
  solid,
  times,
  TINT,
  turned,
} from '#core/assets/drawing/shapes';
import { halo, shadow, sparkle } from './props';

const backdrop = halo(60, 60, 56);

export const hourglass = drawing(
  120,
  120,
  backdrop,
  shadow(60, 104, 34),
  solid(WHITE, 'M38 22h44v8c0 16-17 23-17 30s17 14 17 30v8H38v-8c0-16 17-23 17-30S38 46 38 30z'),
  solid(YELLOW, 'M44 39h32c-4 8-13 13-16 20-3-7-12-12-16-20zM41 96q3-10 19-17 16 7 19 17z'),
  line(YELLOW, 2, 'M60 56v26'),
  line(SKY, 3, 'M82 22v8c0 16-17 23-17 30s17 14 17 30v8M38 98v-8c0-16 17-23 17-30S38 46 38 30v-8'),
  solid(PINK, box(30, 15, 60, 9, 4.5), box(30, 95, 60, 9, 4.5)),
  sparkle(96, 54, 1.3),
  sparkle(24, 68),
);

export const alarmClock = drawing(
  120,
  120,
  backdrop,
  line(NAVY, 5, 'M42 90l-7 10M78 90l7 10M42 40l-5-7M78 40l5-7'),
  solid(YELLOW, 'M24 42a14 14 0 0 1 22-17zM96 42a14 14 0 0 0-22-17z'),
  solid(PINK, circle(60, 65, 33)),
  solid(WHITE, circle(60, 65, 26)),
  line(NAVY, 4, 'M60 48v17l11 7'),
);

export const screen = drawing(
  120,
  120,
  backdrop,
  line(NAVY, 5, 'M60 82v12M44 95h32'),
  solid(NAVY, box(20, 30, 80, 54, 6)),
  solid(SKY, box(25, 35, 70, 44, 2)),
  solid(PINK, 'M53 45v24l20-12z'),
);

export const noNetwork = drawing(
  120,
  120,
  backdrop,
  line(BLUE, 8, 'M22 48a55 55 0 0 1 76 0M34 62a37 37 0 0 1 52 0M47 75a19 19 0 0 1 26 0'),
  solid(BLUE, circle(60, 89, 6)),
  solid(PALE_BLUE, circle(88, 82, 20)),
  solid(PINK, circle(88, 82, 16)),
  line(WHITE, 4, 'M82 76l12 12M94 76 82 88'),
);

export const sleepingBell = drawing(
  120,
  120,
  halo(60, 60, 50),
  shadow(58, 99, 22),
  turned(
    -8,
    58,
    60,
    solid(PINK, circle(58, 85, 7), circle(58, 30, 4)),
    solid(YELLOW, 'M36 54a22 22 0 0 1 44 0c0 14 2 18 6 23q3 6-3 6H33q-6 0-3-6c4-5 6-9 6-23z'),
    line(NAVY, 1.6, 'M46 58q3.5 4 7 0M63 58q3.5 4 7 0M55.5 68q2.5 2 5 0'),
  ),
  word('z', BLUE, 86, 42, 0.6),
  word('z', BLUE, 96, 31, 0.85),
);

export const chat = drawing(
  48,
  48,
  solid(GREEN, box(3, 6, 42, 30, 9), 'M12 32h14L12 44z'),
  solid(WHITE, ...times(3, index => circle(14 + 10 * index, 21, 3))),
);

/** Runs past its frame on purpose, to fill a card of any width. */
export const curvedBackdrop = drawing(280, 125, solid(PALE_BLUE, oval(140, -75, 340, 200)));

const coupon = solid(
  TINT,
  'M12 0h114a10 10 0 0 0 10 10v116a10 10 0 0 0-10 10H12a12 12 0 0 1-12-12V12A12 12 0 0 1 12 0z',
);
export const couponTornRight = drawing(136, 136, coupon);
export const couponTornBelow = drawing(136, 136, turned(90, 68, 68, coupon));

import {
  BLUE,
  DARK_BLUE,
  DARK_PINK,
  NAVY,
  PALE_BLUE,
  PINK,
  ROSE,
  SKY,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import { at, box, circle, drawing, line, solid } from '#core/assets/drawing/shapes';
import {
  boy,
  figure,
  halfLength,
  head,
  infant,
  man,
  sitting,
  student,
  walking,
  woman,
} from './figure';
import {
  halo,
  handbag,
  phone,
  questionMark,
  seat,
  shadow,
  sparkle,
  suitcase,
  trolley,
} from './props';

const backdrop = [halo(60, 62, 54), shadow(60, 116, 42)];
const waving = figure(boy, { right: 'wave', headScale: 1.35 });

export const backpacker = drawing(
  120,
  120,
  ...backdrop,
  at(
    60,
    0,
    1,
    solid(PINK, box(-29, 42, 30, 36, 9)),
    solid(DARK_PINK, box(-33, 58, 9, 16, 3)),
    ...figure(student, {
      right: 'wave',
      legs: walking(student),
      holding: [line(DARK_PINK, 3, 'M-8 44v20M8 44q3 10 5 18')],
    }),
  ),
);

export const womanWithTrolley = drawing(
  120,
  120,
  ...backdrop,
  at(82, 116, 1, ...trolley(YELLOW)),
  at(51, 0, 1, ...figure(woman, { left: 'wave', right: 'out' })),
);

export const couple = drawing(
  120,
  120,
  ...backdrop,
  at(80, 0, 1, ...figure(man, { right: 'wave' })),
  at(42, 0, 1, ...figure(woman, { left: 'hip' })),
);

export const coupleOnWeekend = drawing(
  120,
  120,
  ...backdrop,
  at(103, 116, 0.95, ...trolley(PINK)),
  at(15, 100, 0.85, ...handbag(BLUE)),
  at(72, 0, 1, ...figure(man, { right: 'out' })),
  at(34, 0, 1, ...figure(student)),
);

export const coupleSeated = drawing(
  120,
  120,
  shadow(60, 113, 56),
  at(31, 6, 1, ...seat, ...figure(woman, { legs: sitting(woman), left: 'hold' })),
  at(89, 6, 1, ...seat, ...figure(man, { legs: sitting(man), right: 'hold' })),
);

export const family = drawing(
  160,
  120,
  solid(PALE_BLUE, box(4, 14, 152, 96, 48)),
  shadow(80, 116, 72),
  at(143, 116, 1, ...trolley(YELLOW)),
  at(112, 0, 1, ...figure(man, { right: 'out' })),
  at(42, 0, 1, ...figure(woman, { left: 'wave' })),
  at(77, 42, 0.64, ...figure(boy, { left: 'shrug', right: 'shrug', headScale: 1.35 })),
);

export const child = drawing(
  120,
  120,
  ...backdrop,
  line(NAVY, 1, 'M79 50q8-8 9-18'),
  solid(PINK, circle(90, 20, 14), 'M88 32l-3 5h6z'),
  line(ROSE, 2, 'M82 17q1-5 6-6'),
  at(52, 21, 0.82, ...waving),
);

export const baby = drawing(
  120,
  120,
  halo(60, 60, 56),
  solid(YELLOW, box(40, 58, 40, 44, 18)),
  line(YELLOW, 13, 'M46 68 31 78M74 68l15 10M52 95l-14 5M68 95l14 5'),
  solid(infant.skin, circle(28, 80, 6.5), circle(92, 80, 6.5)),
  solid(PINK, box(26, 90, 14, 18, 7), box(80, 90, 14, 18, 7)),
  solid(WHITE, circle(60, 66, 14)),
  at(60, 42, 1.75, ...head(infant)),
);

export const inSeat = drawing(
  120,
  120,
  halo(60, 60, 58),
  at(60, 2, 1, ...seat, ...figure(student, { legs: sitting(student), right: 'wave' })),
);

const tablet = [solid(NAVY, box(-14, 52, 28, 20, 3)), solid(WHITE, 'M-3 57.5v9l8-4.5z')];
export const watchingFilm = drawing(
  120,
  120,
  halo(60, 60, 58),
  at(
    60,
    2,
    1.35,
    ...figure(woman, { left: 'hold', right: 'hold', legs: halfLength(woman), holding: tablet }),
    line(NAVY, 2.5, 'M-16.5 24a16.5 17.5 0 0 1 33 0'),
    solid(BLUE, box(-20, 20, 7, 12, 3.5), box(13, 20, 7, 12, 3.5)),
  ),
  sparkle(101, 30, 1.6),
  sparkle(18, 48, 1.2),
);

export const walkingWithPhone = drawing(
  104,
  105,
  halo(52, 53, 51),
  at(
    48,
    0,
    0.85,
    ...figure(woman, {
      left: 'hip',
      right: 'shrug',
      legs: walking(woman),
      holding: [at(32, 54, 1, ...phone)],
    }),
  ),
  line(BLUE, 1.6, 'M82 25q4 1 5 5M83 20q8 2 9 10'),
);

export const lost = drawing(
  160,
  120,
  halo(80, 62, 56),
  shadow(80, 116, 64),
  line(NAVY, 4, 'M120 18v96'),
  solid(PINK, 'M102 22h38l9 8-9 8h-38z'),
  solid(BLUE, 'M138 44h-38l-9 8 9 8h38z'),
  line(WHITE, 2, 'M109 30h26M105 52h26'),
  at(50, 0, 1, ...figure(man, { left: 'hip', right: 'shrug', mood: 'sorry' })),
  at(22, 28, 1.1, ...questionMark),
);

export const onCorridorBench = drawing(
  120,
  120,
  solid(PALE_BLUE, box(2, 6, 116, 108, 14)),
  solid(SKY, box(64, 16, 46, 30, 7)),
  solid(WHITE, box(74, 29, 24, 7, 3.5), box(79, 23, 12, 12, 6)),
  line(NAVY, 4, 'M20 92v17M100 92v17'),
  solid(DARK_BLUE, box(12, 58, 96, 13, 5), box(10, 82, 100, 10, 5)),
  at(38, 4, 1, ...figure(woman, { legs: sitting(woman) })),
  at(84, 82, 0.75, ...suitcase(YELLOW, PINK)),
);

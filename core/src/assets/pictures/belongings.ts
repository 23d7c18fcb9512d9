import {
  BLUE,
  BROWN,
  CHARCOAL,
  DARK_BLUE,
  NAVY,
  PALE_YELLOW,
  PINK,
  ROSE,
  SKY,
  TAN_SKIN,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import {
  at,
  box,
  circle,
  drawing,
  line,
  oval,
  solid,
  turned,
  type Shape,
} from '#core/assets/drawing/shapes';
import { halo, handbag, shadow, suitcase, trolley } from './props';

const shown = (...shapes: Shape[]) => drawing(120, 120, halo(60, 60, 56), ...shapes);
const standing = (scale: number, shapes: Shape[]) =>
  shown(shadow(60, 102, 36), at(60, 102, scale, ...shapes));

export const smallBag = standing(2, handbag(YELLOW));
export const cabinBag = standing(1.75, trolley(BLUE));
export const largeBag = standing(2.1, suitcase(PINK, YELLOW));
export const blackSuitcase = standing(2.1, suitcase(CHARCOAL, PINK));

/** Shown on the primary colour and on white. */
export const luggage = drawing(
  120,
  120,
  at(36, 112, 2.15, ...trolley(YELLOW)),
  at(77, 112, 1.55, ...suitcase(PINK, ROSE)),
);

export const parcel = shown(
  solid(YELLOW, 'M26 42l34 15v42L26 83z'),
  solid(TAN_SKIN, 'M94 42 60 57v42l34-16z'),
  solid(PALE_YELLOW, 'M26 42l34-15 34 15-34 15z'),
  solid(PINK, 'M39 36.3l8-3.6 34 15v14l-8 3.6v-14z'),
);

const bicycle = [
  line(NAVY, 3.5, circle(-28, 12, 17), circle(28, 12, 17)),
  line(PINK, 3.5, 'M-28 12-13-12h33L-3 12h-25M-3 12l-13-31M28 12 17-22'),
  line(NAVY, 4, 'M-22-21h12M13-24h9q5 0 5 5'),
  solid(YELLOW, circle(-3, 12, 4.5)),
];

export const bike = shown(at(60, 60, 1, ...bicycle));

export const bikeOnHook = shown(
  turned(-90, 56, 66, at(56, 66, 0.92, ...bicycle)),
  line(DARK_BLUE, 5, 'M44 10h42'),
  line(DARK_BLUE, 3.5, 'M67 10v14a5 5 0 0 1-4 9q-4 0-5-4'),
);

export const bikeInBag = shown(
  shadow(60, 96, 44),
  line(NAVY, 3.5, 'M47 38v-3a13 12 0 0 1 26 0v3'),
  solid(
    BLUE,
    'M14 86V66a30 30 0 0 1 30-30h32a30 30 0 0 1 30 30v20a10 10 0 0 1-10 10H24a10 10 0 0 1-10-10z',
  ),
  line(SKY, 1.5, 'M20 66a24 24 0 0 1 24-24h32a24 24 0 0 1 24 24'),
  line(
    WHITE,
    2.8,
    circle(41, 77, 11),
    circle(79, 77, 11),
    'M41 77l10-16h23L58 77H41M58 77l-9-21h-4 8M79 77l-7-23h7',
  ),
);

export const dog = shown(
  shadow(60, 106, 32),
  line(BROWN, 7, 'M80 98q16-3 15-20'),
  solid(TAN_SKIN, 'M44 60h32l8 36q1 10-8 10H44q-9 0-8-10z'),
  solid(PALE_YELLOW, oval(60, 82, 9, 15), box(42, 98, 15, 9, 4.5), box(63, 98, 15, 9, 4.5)),
  line(PINK, 5, 'M45 64q15 9 30 0'),
  solid(YELLOW, circle(60, 73, 4)),
  solid(TAN_SKIN, oval(60, 42, 23, 22)),
  solid(
    BROWN,
    'M46 22C32 20 24 40 29 54c10 4 16-14 17-32zM74 22c14-2 22 18 17 32-10 4-16-14-17-32z',
  ),
  solid(PALE_YELLOW, oval(60, 52, 12, 10)),
  solid(PINK, box(56.5, 54, 7, 8, 3.5)),
  solid(CHARCOAL, circle(51, 38, 2.5), circle(69, 38, 2.5), oval(60, 47, 4.5, 3.2)),
  line(CHARCOAL, 1.4, 'M60 49v3q-3 5-7 1M60 52q3 5 7 1'),
);

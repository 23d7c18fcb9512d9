import { word } from '#core/assets/drawing/lettering';
import {
  CHARCOAL,
  DARK_BLUE,
  GREEN,
  NAVY,
  SKY,
  SLATE,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import { at, box, circle, drawing, line, solid, type Drawing } from '#core/assets/drawing/shapes';

const TEAL = '#087187';

/** Plain cards with a word: the schemes' own logos are theirs to license. */
const card = (name: string, colour: string, scale: number) =>
  drawing(
    48,
    32,
    solid(colour, box(0, 0, 48, 32, 5)),
    word(name, WHITE, 24, 16 + 7 * scale, scale),
  );

export const cb = card('CB', TEAL, 1.05);
export const visa = card('VISA', NAVY, 0.85);
export const mastercard = card('MC', SLATE, 1.05);
export const phoneWallet = card('Pay', CHARCOAL, 0.95);
export const onlineWallet = drawing(
  48,
  32,
  solid(DARK_BLUE, box(0, 0, 48, 32, 5)),
  solid(SKY, box(13, 6, 19, 8, 2)),
  solid(WHITE, box(11, 9, 26, 17, 3)),
  solid(YELLOW, box(28, 14, 11, 7, 3)),
  solid(DARK_BLUE, circle(32, 17.5, 1.3)),
);

const shield = [
  solid(GREEN, 'M0-9 8-6v6c0 5-4 8-8 9.5C-4 8-8 5-8 0v-6z'),
  line(WHITE, 1.2, 'M0-9 8-6v6c0 5-4 8-8 9.5C-4 8-8 5-8 0v-6z'),
  line(WHITE, 1.8, 'M-3.5 0-1 2.5l4.5-5'),
];

const secured = ({ shapes }: Drawing) =>
  drawing(40, 40, at(0, 5, 0.76, ...shapes), at(32.5, 30, 0.8, ...shield));

export const cbSecure = drawing(
  90,
  40,
  at(
    0,
    5,
    0.76,
    solid(TEAL, box(0, 0, 114, 32, 5)),
    word('CB', WHITE, 20, 22, 0.85),
    word('Secure', WHITE, 71, 22, 0.85),
  ),
  at(82.5, 30, 0.8, ...shield),
);
export const visaSecure = secured(visa);
export const mastercardSecure = secured(mastercard);

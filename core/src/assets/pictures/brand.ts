import { word } from '#core/assets/drawing/lettering';
import { BLUE, BRAND, PINK, WHITE } from '#core/assets/drawing/paints';
import { box, circle, drawing, solid, TINT } from '#core/assets/drawing/shapes';

const disc = circle(39.983, 39.983, 39.983);
const name = word('zenta', WHITE, 39.75, 46.6, 1.2);

export const logo = drawing(80, 80, solid(BRAND, disc), name);
export const logoLettering = drawing(80, 80, name);

/** For the size of a line of text, where the whole name could not be read. */
export const monogram = drawing(80, 80, solid(TINT, disc), word('z', WHITE, 39.3, 57, 3.4));

const packageLogo = (title: string, colour: string, scale: number) =>
  drawing(
    84,
    43,
    word('zenta', colour, 42, 14, 0.78),
    solid(colour, box(4, 19, 76, 23, 11.5)),
    word(title, WHITE, 42, 30.2 + 5 * scale, scale),
  );

export const basicPackageLogo = packageLogo('basique', BLUE, 0.72);
export const plusPackageLogo = packageLogo('plus', PINK, 0.78);

import { word } from '#core/assets/drawing/lettering';
import { PALE_BLUE, WHITE } from '#core/assets/drawing/paints';
import { at, box, circle, drawing, line, solid, TINT } from '#core/assets/drawing/shapes';
import { bell } from '#core/assets/glyphs/signs';

const journeyLine = [
  line(TINT, 1.5, circle(4, 10, 3), 'M7 10h36'),
  solid(TINT, circle(46, 10, 3.75)),
];
export const directJourney = drawing(50, 20, ...journeyLine);
export const journeyWithChange = drawing(
  50,
  20,
  ...journeyLine,
  solid(TINT, circle(20, 10, 2.5), circle(30, 10, 2.5)),
);

/** As large as its touch area, which leaves room for a count at the top right. */
export const bellButton = {
  ...drawing(62, 62, solid(PALE_BLUE, circle(31, 31, 20)), at(19, 19, 1, ...bell)),
  lineWidth: 1.75,
};

export const carbon = drawing(
  62,
  15,
  solid(TINT, 'M3 12C1 5 6 1 15 1c0 8-5 13-12 11z'),
  line(TINT, 1.3, 'M1 14l3-3'),
  line(WHITE, 0.9, 'M5.5 9.7 10.5 5'),
  word('CO₂e', TINT, 39.5, 11.5, 0.72),
);

const FLAG_RED = '#D8283B';
const FLAG_BLUE = '#1F4396';
const FLAG_YELLOW = '#F6C324';
const flagEdge = line('#00000026', 0.5, box(0.25, 4.25, 23.5, 15.5));

export const frenchFlag = drawing(
  24,
  24,
  solid(WHITE, box(0, 4, 24, 16)),
  solid(FLAG_BLUE, box(0, 4, 8, 16)),
  solid(FLAG_RED, box(16, 4, 8, 16)),
  flagEdge,
);
export const spanishFlag = drawing(
  24,
  24,
  solid(FLAG_RED, box(0, 4, 24, 16)),
  solid(FLAG_YELLOW, box(0, 8, 24, 8)),
  flagEdge,
);
export const britishFlag = drawing(
  24,
  24,
  solid(FLAG_BLUE, box(0, 4, 24, 16)),
  solid(WHITE, 'M0 4h2.7L24 18.2V20h-2.7L0 5.8z'),
  solid(WHITE, 'M24 4h-2.7L0 18.2V20h2.7L24 5.8z'),
  line(FLAG_RED, 1, 'M.6 4.5l22.8 15M23.4 4.5l-22.8 15'),
  solid(WHITE, box(9.4, 4, 5.2, 16), box(0, 9.4, 24, 5.2)),
  solid(FLAG_RED, box(10.5, 4, 3, 16), box(0, 10.5, 24, 3)),
  flagEdge,
);
export const roundFrenchFlag = drawing(
  24,
  24,
  solid(WHITE, circle(12, 12, 12)),
  solid(FLAG_BLUE, 'M8 .69a12 12 0 0 0 0 22.62z'),
  solid(FLAG_RED, 'M16 .69a12 12 0 0 1 0 22.62z'),
  line('#00000026', 0.5, circle(12, 12, 11.75)),
);
export const roundSpanishFlag = drawing(
  24,
  24,
  solid(FLAG_RED, circle(12, 12, 12)),
  solid(FLAG_YELLOW, 'M1.6 6h20.8a12 12 0 0 1 0 12H1.6a12 12 0 0 1 0-12z'),
);

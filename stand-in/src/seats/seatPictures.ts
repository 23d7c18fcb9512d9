import { range } from '../frame/lists';
import { Picture, type Colour } from '../pages/picture';
import { pictureFolder } from '../pages/pictureFolder';
import { PLAN } from './carriages';

/** Pixels for one unit of a plan. */
const SCALE = 2;

function floor(isBar: boolean) {
  const { width, height, firstRow, row, rows } = PLAN;
  const picture = new Picture(width * SCALE, height * SCALE);
  const box = (x: number, y: number, across: number, down: number, colour: Colour, radius = 0) =>
    picture.box(x * SCALE, y * SCALE, across * SCALE, down * SCALE, colour, radius * SCALE);

  box(0, 0, width, height, '#c5ced8', 24);
  box(4, 4, width - 8, height - 8, '#f7f9fb', 20);
  box(106, firstRow - 8, 28, rows * row, '#e6ebf1', 6);
  for (const y of range(rows).map(index => firstRow + index * row + 4)) {
    box(0, y, 4, 32, '#7cc4e4');
    box(width - 4, y, 4, 32, '#7cc4e4');
  }
  // The racks for luggage, at both ends.
  for (const x of [16, 176]) for (const y of [44, height - 48]) box(x, y, 48, 32, '#dbe2ea', 6);

  if (isBar) {
    box(16, 150, 60, 320, '#d9b98c', 18);
    for (const y of [180, 290, 400]) box(160, y, 44, 44, '#d9b98c', 22);
  }
  return picture;
}

const SEAT_COLOURS = {
  FR_STANDARD: '#087187',
  FR_PLUG: '#0096ca',
  FR_SOLO: '#ca005d',
  taken: '#c4c9d0',
} as const;

type SeatLook = keyof typeof SEAT_COLOURS;

/** Seen from above. A reversed seat has its back at the top. */
function seat(look: SeatLook, isReversed: boolean) {
  const colour = SEAT_COLOURS[look];
  const at = (top: number, height = 0) => (isReversed ? 96 - top - height : top);
  const picture = new Picture(96, 96)
    .box(18, at(12, 62), 60, 62, `${colour}55`, 14)
    .box(6, at(30, 48), 12, 48, colour, 6)
    .box(78, at(30, 48), 12, 48, colour, 6)
    .box(14, at(70, 18), 68, 18, colour, 9);

  const middle = at(41);
  if (look === 'FR_PLUG')
    picture
      .circle(48, middle, 14, colour)
      .circle(42, middle, 3, '#ffffff')
      .circle(54, middle, 3, '#ffffff');
  if (look === 'taken')
    for (const step of range(21).map(index => index - 10))
      picture
        .circle(48 + step, middle + step, 2.5, '#9aa1ab')
        .circle(48 - step, middle + step, 2.5, '#9aa1ab');
  return picture;
}

const seats = (isReversed: boolean) => ({
  FR_STANDARD: () => seat('FR_STANDARD', isReversed),
  FR_PLUG: () => seat('FR_PLUG', isReversed),
  FR_SOLO: () => seat('FR_SOLO', isReversed),
  taken: () => seat('taken', isReversed),
});

export const seatPictures = pictureFolder<'floor' | 'bar' | SeatLook>('seats', {
  floor: () => floor(false),
  bar: () => floor(true),
  ...seats(false),
});

export const reversedSeatPictures = pictureFolder<SeatLook>('reversed-seats', seats(true));

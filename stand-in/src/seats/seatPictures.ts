import { range } from '../frame/lists';
import { Picture, type Colour } from '../pages/picture';
import { pictureFolder } from '../pages/pictureFolder';
import { PLAN, type SeatType } from './carriages';

/** Pixels for one unit of a plan. */
const SCALE = 2;

function floor(isBar: boolean) {
  const { width, height, firstRow, row, rows } = PLAN;
  const picture = new Picture(width * SCALE, height * SCALE);
  const box = (x: number, y: number, across: number, down: number, colour: Colour, radius = 0) =>
    picture.box(x * SCALE, y * SCALE, across * SCALE, down * SCALE, colour, radius * SCALE);

  box(0, 0, width, height, '#c5ced8', 24);
  box(4, 4, width - 8, height - 8, '#f7f9fb', 20);
  box(106, 4, 28, height - 8, '#e6ebf1');
  for (const y of range(rows).map(index => firstRow + index * row + 4)) {
    box(0, y, 4, 32, '#7cc4e4');
    box(width - 4, y, 4, 32, '#7cc4e4');
  }
  // The racks for luggage, at both ends.
  for (const x of [16, 140]) for (const y of [18, height - 42]) box(x, y, 84, 24, '#dbe2ea', 6);

  if (isBar) {
    box(16, 120, 60, 320, '#d9b98c', 18);
    for (const y of [150, 260, 370]) box(160, y, 44, 44, '#d9b98c', 22);
  }
  return picture;
}

function seat(colour: Colour, hasSocket: boolean) {
  const picture = new Picture(96, 96)
    .box(18, 12, 60, 62, `${colour}55`, 14)
    .box(6, 30, 12, 48, colour, 6)
    .box(78, 30, 12, 48, colour, 6)
    .box(14, 70, 68, 18, colour, 9);
  return hasSocket
    ? picture.circle(48, 41, 14, colour).circle(42, 41, 3, '#ffffff').circle(54, 41, 3, '#ffffff')
    : picture;
}

export const seatPictures = pictureFolder<'floor' | 'bar' | SeatType>('seats', {
  floor: () => floor(false),
  bar: () => floor(true),
  FR_STANDARD: () => seat('#087187', false),
  FR_PLUG: () => seat('#0096ca', true),
  FR_SOLO: () => seat('#ca005d', false),
});

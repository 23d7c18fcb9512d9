import { word } from '#core/assets/drawing/lettering';
import {
  BLUE,
  BRAND,
  DARK_BLUE,
  NAVY,
  PALE_BLUE,
  PINK,
  SKY,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import {
  at,
  box,
  circle,
  drawing,
  line,
  mirrored,
  solid,
  times,
  type Shape,
} from '#core/assets/drawing/shapes';

// Trains run on the primary colour and on white, so their bodies are neither.
const HEIGHT = 60;
const CAR = 166;

const bogie = (x: number) => circle(x, 54, 6) + circle(x + 15, 54, 6);
const windows = (count: number, y: number, height: number) =>
  times(count, index => box(32 + 21 * index, y, 16, height, 3)).join('');
const underframe = solid(NAVY, bogie(18), bogie(130), box(-4, 14, 10, 34), box(52, 50, 60, 6, 2));

const doubleDecker = (isPainted: boolean) => [
  underframe,
  solid(isPainted ? PALE_BLUE : SKY, box(2, 4, 162, 48, 6)),
  solid(isPainted ? PINK : BLUE, box(10, 20, 14, 29, 3), box(28, 26, 136, 5)),
  solid(isPainted ? NAVY : BLUE, windows(6, 11, 11), windows(6, 35, 11), box(13, 24, 8, 10, 2)),
];

const powerCar = [
  solid(NAVY, bogie(18), bogie(108), box(-4, 14, 10, 34), box(52, 50, 40, 6, 2)),
  solid(PALE_BLUE, 'M8 4h66c34 0 66 20 86 36 6 5 4 12-4 12H8a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6z'),
  solid(PINK, 'M2 40h70c30 0 50-4 70-13q10 6.5 18 13c6 5 4 12-4 12H8a6 6 0 0 1-6-6z'),
  solid(NAVY, 'M88 11h17q16 5 29 13H98q-7 0-10-13z'),
  solid(YELLOW, box(146, 39, 11, 4, 2)),
];

const emblem = (x: number) => [
  solid(BRAND, circle(x, 22, 13)),
  word('z', WHITE, x - 0.2, 27.5, 1.1),
];
const frontCar = [...powerCar, ...emblem(40)];
const rearCar = [mirrored(CAR, ...powerCar), ...emblem(CAR - 40)];

const row = (x: number, cars: Shape[][]) =>
  cars.map((car, index) => at(x + CAR * index, 0, 1, ...car));

/** A progress bar as well: one more of its four coaches is painted for each quarter. */
export const highSpeed = (percent: number) =>
  drawing(
    6 * CAR,
    HEIGHT,
    ...row(0, [rearCar, ...times(4, coach => doubleDecker(25 * coach < percent)), frontCar]),
  );

const classicCoach = [
  underframe,
  solid(PALE_BLUE, box(2, 10, 162, 42, 6)),
  solid(DARK_BLUE, box(2, 40, 162, 6), box(10, 18, 14, 31, 3)),
  solid(NAVY, windows(6, 19, 15), box(13, 22, 8, 11, 2)),
];

const locomotive = [
  underframe,
  line(NAVY, 2, 'M50 11 38 6l12-4.5M43 1.5h14'),
  solid(SKY, 'M8 10h134q6 0 9 5l12 19v12a6 6 0 0 1-6 6H8a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6z'),
  solid(DARK_BLUE, box(2, 40, 161, 6), ...times(5, vent => box(18 + 9 * vent, 18, 4, 15, 2))),
  solid(NAVY, 'M132 17h14l9 15h-23z', box(112, 17, 14, 15, 3)),
  solid(YELLOW, box(154, 35, 8, 4, 2)),
];

export const classic = drawing(2 * CAR + 8, HEIGHT, ...row(4, [classicCoach, locomotive]));
export const highSpeedFront = drawing(2 * CAR, HEIGHT, ...row(0, [doubleDecker(true), frontCar]));

/** The classic train follows the fast one. */
export const both = drawing(
  6 * CAR + 60,
  HEIGHT,
  ...row(4, [classicCoach, locomotive]),
  ...row(2 * CAR + 50, [rearCar, doubleDecker(true), doubleDecker(true), frontCar]),
);

import {
  CHARCOAL,
  DARK_BLUE,
  NAVY,
  PALE_BLUE,
  PINK,
  SKY,
  WHITE,
  YELLOW,
} from '#core/assets/drawing/paints';
import { at, box, circle, faded, line, oval, solid } from '#core/assets/drawing/shapes';

// Shapes that several pictures share. Standing objects have their bottom centre at the origin.

export const halo = (x: number, y: number, radius: number) =>
  solid(PALE_BLUE, circle(x, y, radius));
export const shadow = (x: number, y: number, radius: number) =>
  faded(0.12, solid(NAVY, oval(x, y, radius, 3)));

export const sparkle = (x: number, y: number, scale = 1) =>
  at(x, y, scale, solid(YELLOW, 'M0-5Q1-1 5 0 1 1 0 5-1 1-5 0-1-1 0-5z'));

export const trolley = (colour: string) => [
  line(NAVY, 2, 'M-5-34v-13H5v13'),
  solid(NAVY, circle(-7, -2.5, 2.5), circle(7, -2.5, 2.5)),
  solid(colour, box(-12, -36, 24, 32, 5)),
  faded(0.45, line(WHITE, 1.6, 'M-5.5-29v18M0-29v18M5.5-29v18')),
];

export const suitcase = (colour: string, straps: string) => [
  line(NAVY, 2.5, 'M-6-31v-3q0-3 3-3h6q3 0 3 3v3'),
  solid(NAVY, box(-16, -3, 6, 3, 1), box(10, -3, 6, 3, 1)),
  solid(colour, box(-22, -32, 44, 30, 5)),
  solid(straps, box(-15, -32, 4, 30), box(11, -32, 4, 30)),
  solid(WHITE, circle(-2, -21, 4)),
  solid(SKY, box(-1, -14, 8, 6, 1.5)),
];

export const handbag = (colour: string) => [
  line(NAVY, 1.8, 'M-6-17v-3a6 6 0 0 1 12 0v3'),
  solid(colour, 'M-11-18h22l3 14q.5 4-3.5 4h-21q-4 0-3.5-4z'),
  faded(0.45, line(WHITE, 1.2, 'M-9-11q9 4 18 0')),
  solid(WHITE, circle(0, -9, 1.8)),
];

/** From the front, to fit a sitting figure. */
export const seat = [
  line(NAVY, 4, 'M-18 90v15M18 90v15'),
  solid(SKY, box(-23, 14, 46, 72, 14)),
  solid(DARK_BLUE, box(-25, 78, 50, 13, 5), box(-28, 64, 7, 22, 3.5), box(21, 64, 7, 22, 3.5)),
];

export const phone = [
  solid(CHARCOAL, box(-6, -20, 12, 20, 2.5)),
  solid(WHITE, box(-4.5, -18, 9, 15, 1)),
  solid(PINK, circle(0, -12, 2.8)),
];

export const questionMark = [
  line(PINK, 2.8, 'M-4.5-14a4.5 4.5 0 1 1 7 3.7Q0-8.8 0-6.5'),
  solid(PINK, circle(0, -1.7, 1.7)),
];

import { ACCENT, circle, solid, TINT, type Shape } from '#core/assets/drawing/shapes';

/** Glyphs are drawn on a square grid of this size, and keep about 2 units from its edges. */
export const GRID = 24;

export const ink = (...paths: string[]): Shape => ({ d: paths.join(''), stroke: TINT });
export const accent = (...paths: string[]): Shape => ({ d: paths.join(''), stroke: ACCENT });
export const dot = (x: number, y: number, radius = 1.2) => solid(TINT, circle(x, y, radius));
export const accentDot = (x: number, y: number, radius = 1.2) =>
  solid(ACCENT, circle(x, y, radius));

export const ring = ink(circle(12, 12, 9.75));

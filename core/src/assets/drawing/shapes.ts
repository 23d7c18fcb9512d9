/** A colour, `TINT` or `ACCENT`. */
type Paint = string;

/** An SVG path. Its line is as wide as the drawing's unless it says otherwise. */
type Path = { d: string; fill?: Paint; stroke?: Paint; strokeWidth?: number; opacity?: number };
type Group = { shapes: Shape[]; transform: string };
export type Shape = Path | Group;

/** Shapes in a frame, from the back to the front. All lines have round ends and joins. */
export type Drawing = {
  width: number;
  height: number;
  shapes: Shape[];
  lineWidth?: number;
  /** What `ACCENT` stands for when the caller chooses nothing; without it, the tint. */
  accent?: string;
};

/** The colour that the caller chooses. */
export const TINT = 'currentColor';
/** The caller's second colour, for the highlighted detail of an icon. */
export const ACCENT = 'accent';

export const drawing = (width: number, height: number, ...shapes: Shape[]): Drawing => ({
  width,
  height,
  shapes,
});

export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export const circle = (x: number, y: number, radius: number) => oval(x, y, radius, radius);

export function box(x: number, y: number, width: number, height: number, radius = 0) {
  const corner = `a${radius} ${radius} 0 0 1`;
  return (
    `M${x + radius} ${y}H${x + width - radius}${corner} ${radius} ${radius}` +
    `V${y + height - radius}${corner} ${-radius} ${radius}` +
    `H${x + radius}${corner} ${-radius} ${-radius}V${y + radius}${corner} ${radius} ${-radius}z`
  );
}

export const times = <Item>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));

export const solid = (fill: Paint, ...paths: string[]): Path => ({ d: paths.join(''), fill });

export const line = (stroke: Paint, strokeWidth: number, ...paths: string[]): Path => ({
  d: paths.join(''),
  stroke,
  strokeWidth,
});

export const faded = (opacity: number, path: Path): Path => ({ ...path, opacity });

/** Moves the shapes' origin to a point, and scales them from there. */
export const at = (x: number, y: number, scale: number, ...shapes: Shape[]): Shape => ({
  shapes,
  transform: `translate(${x} ${y}) scale(${scale})`,
});

/** Clockwise, round a point. */
export const turned = (degrees: number, x: number, y: number, ...shapes: Shape[]): Shape => ({
  shapes,
  transform: `rotate(${degrees} ${x} ${y})`,
});

/** Mirrors horizontally in a frame of that width. */
export const mirrored = (width: number, ...shapes: Shape[]): Shape => ({
  shapes,
  transform: `translate(${width} 0) scale(-1 1)`,
});

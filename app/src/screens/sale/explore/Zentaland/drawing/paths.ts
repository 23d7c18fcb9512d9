export type Corner = readonly [x: number, y: number];

/** The point at `distance` from a corner, at most halfway to its neighbour. */
function towards([x, y]: Corner, [toX, toY]: Corner, distance: number) {
  const share = Math.min(distance / Math.hypot(toX - x, toY - y), 0.5);
  return `${(x + (toX - x) * share).toFixed(1)} ${(y + (toY - y) * share).toFixed(1)}`;
}

const roundedCorner = (before: Corner, corner: Corner, after: Corner, radius: number) =>
  `${towards(corner, before, radius)}Q${corner.join(' ')} ${towards(corner, after, radius)}`;

export function roundedLine(corners: Corner[], radius: number) {
  const steps = corners.map((corner, index) =>
    roundedCorner(corners[index - 1] ?? corner, corner, corners[index + 1] ?? corner, radius),
  );
  return `M${steps.join('L')}`;
}

export function roundedOutline(corners: Corner[], radius: number) {
  const at = (index: number) => corners.at(index % corners.length);
  const steps = corners.map((corner, index) =>
    roundedCorner(at(index - 1) ?? corner, corner, at(index + 1) ?? corner, radius),
  );
  return `M${steps.join('L')}z`;
}

export const circle = ([x, y]: Corner, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

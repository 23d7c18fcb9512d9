export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
export type Area = Point & Size;

/** The point of the content that lies in the middle of the view, and its magnification. */
export type Camera = Point & { scale: number };

/** `subject` is the part of the content that matters. The middle of the view never leaves it. */
export type Limits = { subject: Area; minScale: number; maxScale: number };

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

const within = ({ x, y, scale }: Camera, { subject, minScale, maxScale }: Limits): Camera => ({
  x: clamp(x, subject.x, subject.x + subject.width),
  y: clamp(y, subject.y, subject.y + subject.height),
  scale: clamp(scale, minScale, maxScale),
});

/** Shows the whole subject, as large as the view allows. */
export function overview(view: Size, limits: Limits) {
  const { x, y, width, height } = limits.subject;
  const scale = Math.min(view.width / width, view.height / height);
  return within({ x: x + width / 2, y: y + height / 2, scale }, limits);
}

/** Moves the content under `from` to `to`. Both are relative to the middle of the view. */
export type Move = { from: Point; to: Point; zoom: number };

export function moved(camera: Camera, { from, to, zoom }: Move, limits: Limits) {
  const scale = clamp(camera.scale * zoom, limits.minScale, limits.maxScale);
  const follow = (axis: 'x' | 'y') => camera[axis] + from[axis] / camera.scale - to[axis] / scale;
  return within({ x: follow('x'), y: follow('y'), scale }, limits);
}

/** Moves no further than it takes to bring the area into the view. */
export function showing(camera: Camera, area: Area, view: Size): Camera {
  const along = (axis: 'x' | 'y', length: keyof Size) => {
    const half = view[length] / 2 / camera.scale;
    return clamp(camera[axis], area[axis] + area[length] - half, area[axis] + half);
  };
  return { ...camera, x: along('x', 'width'), y: along('y', 'height') };
}

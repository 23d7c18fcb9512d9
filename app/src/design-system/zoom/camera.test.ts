import { type Camera, type Move, moved, overview, showing } from './camera';

const limits = { subject: { x: 0, y: 0, width: 400, height: 800 }, minScale: 0.5, maxScale: 2 };
const camera = { x: 200, y: 400, scale: 1 };
const at = (x: number, y = 0) => ({ x, y });

it.each<[string, Move, Camera]>([
  [
    'a drag takes the content along',
    { from: at(0), to: at(30, -10), zoom: 1 },
    { x: 170, y: 410, scale: 1 },
  ],
  ['a drag stops at the edge', { from: at(0), to: at(900), zoom: 1 }, { ...camera, x: 0 }],
  [
    'a zoom keeps its point in place',
    { from: at(100), to: at(100), zoom: 2 },
    { x: 250, y: 400, scale: 2 },
  ],
  [
    'so does one beyond the limit',
    { from: at(50), to: at(50), zoom: 0.1 },
    { x: 150, y: 400, scale: 0.5 },
  ],
])('%s', (_, move, expected) => {
  expect(moved(camera, move, limits)).toEqual(expected);
});

it('fits the subject into the view, but not below the smallest scale', () => {
  expect(overview({ width: 300, height: 900 }, limits)).toEqual({ ...camera, scale: 0.75 });
  expect(overview({ width: 300, height: 200 }, limits).scale).toBe(0.5);
});

it('moves only for what is out of sight', () => {
  const view = { width: 200, height: 200 };

  expect(showing(camera, { x: 150, y: 350, width: 50, height: 20 }, view)).toEqual(camera);
  expect(showing(camera, { x: 300, y: 100, width: 50, height: 20 }, view)).toEqual({
    x: 250,
    y: 200,
    scale: 1,
  });
});

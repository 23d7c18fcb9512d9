import { ZENTALAND_LINES_IDS } from '#app/components/search/zentalandSearch';
import type { Area } from '#app/design-system/zoom/camera';
import type { Corner } from './drawing/paths';
import { NETWORK_AREA } from './drawing/ZentalandDrawing';
import { labelAreaOf, tagPlacementOf } from './labelLayout';
import { mapPieces } from './mapPieces';

const { stations, lines } = mapPieces;

const overlap = (a: Area, b: Area) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

const around = ([x, y]: Corner, radius: number) => ({
  x: x - radius,
  y: y - radius,
  width: 2 * radius,
  height: 2 * radius,
});

/** Squares as wide as the line, close enough together to cover it. */
const stepsAlong = (corners: Corner[]) =>
  corners.flatMap(([x, y], index) => {
    const [toX, toY] = corners[index + 1] ?? [x, y];
    const count = Math.ceil(Math.hypot(toX - x, toY - y) / 3);
    return Array.from({ length: count }, (_, step) =>
      around([x + ((toX - x) * step) / count, y + ((toY - y) * step) / count], 2),
    );
  });

const labels = stations.map(({ label }) => ({ name: label.text, areas: [labelAreaOf(label)] }));

it('lets no name or price cover another one, a station or a line', () => {
  const obstacles = [
    ...labels,
    ...stations.map(({ label, marker }) => ({
      name: `the marker of ${label.text}`,
      areas: [around(marker.at, marker.radius)],
    })),
    ...lines.map(({ id, corners }) => ({ name: id, areas: stepsAlong(corners) })),
  ];

  const covered = labels.flatMap(label =>
    obstacles
      .filter(
        other => other !== label && other.areas.some(a => label.areas.some(b => overlap(a, b))),
      )
      .map(other => `${label.name} covers ${other.name}`),
  );

  expect(covered).toEqual([]);
});

it('shows every name and price when the map opens', () => {
  const { x, y, width, height } = NETWORK_AREA;
  const sticksOut = (area: Area) =>
    area.x < x ||
    area.y < y ||
    area.x + area.width > x + width ||
    area.y + area.height > y + height;

  expect(labels.filter(({ areas }) => areas.some(sticksOut))).toEqual([]);
});

it('draws every line that the search names, and every station on them', () => {
  const served = new Set(ZENTALAND_LINES_IDS.flatMap(id => id.split('-').slice(2)));

  expect(lines.map(({ id }) => id)).toEqual(ZENTALAND_LINES_IDS);
  expect(new Set(stations.map(({ uic }) => uic))).toEqual(served);
});

it('reads the place of a tag from the id of its label', () => {
  expect(tagPlacementOf('name-1-top-center')).toMatchObject({
    alignSelf: 'center',
    tagHeight: 19,
    isLeft: false,
  });
  expect(tagPlacementOf('name-1-big-center-bottom-left')).toMatchObject({
    alignSelf: 'flex-end',
    tagHeight: 24,
    isLeft: true,
  });
  expect(() => tagPlacementOf('name-1-left')).toThrow('missing station position in id name-1-left');
});

import type { Shape } from './drawing/shapes';
import { iconsByName } from './icons';
import { imagesByName } from './images';
import { getIcon, getImage } from './registry';

it.each(['', 'Check16', 'constructor', '__proto__'])('has no drawing named "%s"', name => {
  expect([getIcon(name), getImage(name)]).toEqual([undefined, { type: 'png' }]);
});

it('separates icons from pictures, even when both use the same name', () => {
  const found = (name: string) => [!!getIcon(name), !!getImage(name).asset];

  expect(found('check16')).toEqual([true, false]);
  expect(found('hourglass')).toEqual([false, true]);
  expect(found('child25')).toEqual([true, true]);
  expect([iconsByName, imagesByName].map(table => Object.keys(table).length)).toEqual([239, 41]);
});

it('has a file for each picture that is not drawn', () => {
  const files = Object.keys(imagesByName)
    .map(getImage)
    .filter(({ type }) => type === 'png');

  expect(files.map(({ asset }) => !!asset)).toEqual([true, true, true, true, true]);
});

// A browser draws a broken path as far as it can; a phone throws.
it('holds only paths whose commands have all their numbers', () => {
  const arity: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, a: 7 };
  const pathsOf = (shape: Shape): string[] =>
    'shapes' in shape ? shape.shapes.flatMap(pathsOf) : [shape.d];
  const isBroken = (command: string) => {
    const count = command.match(/\d*\.?\d+/g)?.length ?? 0;
    return command !== 'z' && (count === 0 || count % (arity[command.charAt(0)] ?? NaN) !== 0);
  };

  const broken = [...Object.values(iconsByName), ...Object.values(imagesByName)]
    .flatMap(image => ('shapes' in image ? image.shapes.flatMap(pathsOf) : []))
    .filter(
      path =>
        !path.startsWith('M') ||
        path
          .toLowerCase()
          .split(/(?=[a-z])/)
          .some(isBroken),
    );

  expect(broken).toEqual([]);
});

import { at, line, oval, type Shape } from './shapes';

const bowl = oval(4.8, 5, 4.8, 5);

/** Only the letters that our drawings use. Lower-case letters go from 0 to the baseline at 10. */
const letters = {
  a: [9.6, `${bowl}M9.6 0v10`],
  b: [9.6, `${bowl}M0-5v15`],
  c: [8.2, 'M8.2 1.4A4.7 5 0 1 0 8.2 8.6'],
  e: [9.2, 'M0 5h9.4A4.7 5 0 1 0 8 8.6'],
  i: [0, 'M0 0v10M0-4.4v.1'],
  l: [0, 'M0-5v15'],
  n: [8.4, 'M0 0v10M0 4.2a4.2 4.2 0 0 1 8.4 0V10'],
  p: [9.6, `${bowl}M0 0v15`],
  q: [9.6, `${bowl}M9.6 0v15`],
  r: [5, 'M0 0v10M0 4.6A4.6 4.6 0 0 1 5 0'],
  s: [7, 'M6.6 1.2C5-.6.3-.5.3 2.5.3 5.6 7 4.2 7 7.4 7 10.6 1.8 10.6 0 8.6'],
  t: [5, 'M1.6-5V7a3 3 0 0 0 3 3h.6M-.8 0h6'],
  u: [8.4, 'M8.4 0v10M0 0v5.8a4.2 4.2 0 0 0 8.4 0'],
  y: [8.4, 'M0 0l4.4 10M8.4 0 3.4 13q-.8 2-2.8 2'],
  z: [7.6, 'M0 0h8L0 10h8'],
  A: [11, 'M0 10 5.5-4 11 10M1.8 6h7.4'],
  B: [9, 'M0 2.6h5.3a3.7 3.7 0 0 1 0 7.4H0V-4h4.8a3.3 3.3 0 0 1 0 6.6'],
  C: [11, 'M11-2.2A6.6 7 0 1 0 11 8.2'],
  I: [0, 'M0-4v14'],
  M: [13, 'M0 10V-4L6.5 6 13-4v14'],
  O: [13, oval(6.5, 3, 6.5, 7)],
  P: [8, 'M0 10V-4h4.8a4.2 4.2 0 0 1 0 8.4H0'],
  S: [8, 'M8.4-2.5C6.4-4.8.4-4.8.4-.6.4 3.6 9 2 9 6.4 9 10.8 2.2 10.8 0 8.2'],
  V: [10, 'M0-4 5.5 10 11-4'],
  '₂': [4.5, 'M0 6.5c1-2.5 5-2 4.6.8C4.3 9 2 10.5 0 13h5'],
} satisfies Record<string, [width: number, path: string]>;

const GAP = 4.4;
const hasLetter = (letter: string): letter is keyof typeof letters => letter in letters;

/** A word drawn as paths, so that no drawing needs a font. `x` is its centre. */
export function word(text: string, colour: string, x: number, baseline: number, scale: number) {
  const shapes: Shape[] = [];
  let left = 0;
  for (const letter of text) {
    if (!hasLetter(letter)) throw new Error(`The letter ${letter} has not been drawn yet.`);
    const [width, path] = letters[letter];
    shapes.push(at(left, 0, 1, line(colour, 2.8, path)));
    left += width + GAP;
  }
  return at(x - ((left - GAP) * scale) / 2, baseline - 10 * scale, scale, ...shapes);
}

import Encoder from '@zxing/library/cjs/core/aztec/encoder/Encoder';

const ERROR_CORRECTION_PERCENT = 50;
const AUTOMATIC_LAYERS = 0;
const QUESTION_MARK = 0x3f;

const latin1Of = (text: string) =>
  Uint8Array.from([...text], character => {
    const code = character.charCodeAt(0);
    return code <= 0xff ? code : QUESTION_MARK;
  });

/** The Aztec symbol of a text, as one path of unit squares. */
export function aztecPath(text: string) {
  const symbol = Encoder.encode(latin1Of(text), ERROR_CORRECTION_PERCENT, AUTOMATIC_LAYERS);
  const matrix = symbol.getMatrix();
  const size = matrix.getWidth();

  let path = '';
  for (let x = 0; x < size; x++) {
    for (let y = 0; y < size; y++) if (matrix.get(x, y)) path += `M${x},${y}h1v1h-1z`;
  }
  return { size, path };
}

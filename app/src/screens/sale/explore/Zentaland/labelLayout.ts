import type { Area } from '#app/design-system/zoom/camera';
import type { Label } from './drawing/ZentalandDrawing';

export const LABEL_HEIGHT = 26;
/** On each side of the name. */
export const NAME_PADDING = 4;

/** In the drawing's units: these grow with the zoom, not with the phone's size of text. */
const SIZES = {
  big: { nameFont: 16, tagFont: 14, tagHeight: 24, widestTag: 66 },
  small: { nameFont: 14, tagFont: 12, tagHeight: 19, widestTag: 58 },
};

/** No name is wider than this share of the font size for each of its letters. */
const LETTER_WIDTH = 0.56;

const POSITIONS = [
  ['-bottom', 'flex-end'],
  ['-center', 'center'],
  ['-top', 'flex-start'],
] as const;

export function tagPlacementOf(id: string) {
  const [, alignSelf] = POSITIONS.find(([mark]) => id.includes(mark)) ?? [];
  if (!alignSelf) throw new Error(`missing station position in id ${id}`);

  const isBig = id.includes('-big-');
  return { alignSelf, isBig, isLeft: id.includes('-left'), ...SIZES[isBig ? 'big' : 'small'] };
}

/** The room that a name may take together with its price. */
export function labelAreaOf({ id, text, at: [x, y] }: Label): Area {
  const { isLeft, nameFont, widestTag } = tagPlacementOf(id);
  const width = text.length * nameFont * LETTER_WIDTH + 2 * NAME_PADDING + widestTag;
  return { x: isLeft ? x - width : x, y: y - LABEL_HEIGHT / 2, width, height: LABEL_HEIGHT };
}

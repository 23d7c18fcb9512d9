import { useState } from 'react';
import type { TextInputChangeEvent, TextInputProps } from 'react-native';
import { isBrowser } from '#app/phone/platform';

const isFiller = (character: string) => /[\s/()-]/.test(character);

/**
 * The position in `whole` that has as many characters before it as `start` has, ignoring
 * separators.
 */
function placeAfter(start: string, whole: string) {
  let left = [...start].filter(character => !isFiller(character)).length;
  let place = 0;
  for (; left > 0 && place < whole.length; place++) if (!isFiller(whole.charAt(place))) left--;
  return place;
}

/**
 * A browser moves the caret to the end when a text is reformatted during typing. Phones keep it
 * themselves, and on Android it would jump if it were set.
 */
export function useKeptCaret(format: (typed: string) => string) {
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  if (!isBrowser) return undefined;

  const onChange = ({ target }: TextInputChangeEvent) => {
    if (!(target instanceof HTMLInputElement)) return;
    const { value: typed, selectionStart } = target;
    if (selectionStart === null || selectionStart === typed.length) return;

    const shown = format(typed);
    if (shown === typed) return;
    const start = placeAfter(format(typed.slice(0, selectionStart)), shown);
    setSelection({ start, end: start });
  };
  return { selection, onChange };
}

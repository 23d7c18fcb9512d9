import { createRef, useEffect, useMemo, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useScroll } from '#app/design-system/hooks/useScroll';
import { isBrowser } from '#app/phone/platform';
import { systemBars } from '#app/phone/window/systemBars';

/**
 * Links text fields in the order given: the return key moves to the next one that can be edited,
 * and the field in use is scrolled clear of the keyboard. Spread `chain(name)` into each field.
 */
export function useFieldChain<Name extends string>(
  names: readonly Name[],
  isEditable: (name: Name) => boolean,
) {
  const refs = useMemo(
    () => new Map(names.map(name => [name, createRef<HostInstance>()])),
    [names],
  );
  const inUse = useRef<HostInstance | null>(null);
  const { scrollToElement } = useScroll(inUse);

  useEffect(() => {
    // A browser does this itself.
    if (isBrowser) return;
    return systemBars.onKeyboard(change => change === 'shown' && scrollToElement());
  }, [scrollToElement]);

  return (name: Name) => {
    const next = names.slice(names.indexOf(name) + 1).find(isEditable);

    return {
      accessibleRef: refs.get(name),
      editable: isEditable(name),
      isNextInputFocusable: !!next,
      nextInputRef: next && refs.get(next),
      returnKeyType: next ? 'next' : 'done',
      onFocus: () => void (inUse.current = refs.get(name)?.current ?? null),
      onEndEditing: () => void (inUse.current = null),
    } as const;
  };
}

const ALONE = ['field'] as const;

/** The same for a field that stands alone. Spread the result into it. */
export const useFieldAboveKeyboard = () => useFieldChain(ALONE, () => true)('field');

import { useEffect, useEffectEvent } from 'react';
import { triggerAccessibleFocus } from '#app/design-system/accessibility/focus';
import { useScroll } from './useScroll';

/** Brings an element into view when it is first shown, then gives it the screen reader's focus. */
export function useScrollOnMount(ref: Parameters<typeof useScroll>[0], isWanted: boolean) {
  const { scrollToElement } = useScroll(ref);
  const reveal = useEffectEvent(() => {
    if (isWanted) scrollToElement(() => triggerAccessibleFocus(ref));
  });

  useEffect(() => reveal(), []);
}

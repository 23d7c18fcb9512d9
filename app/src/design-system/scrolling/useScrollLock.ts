import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { isBrowser } from '#app/phone/platform';

/** Locks a scroll view. It is unlocked when the caller unmounts. */
export function useScrollLock(ref: RefObject<ScrollView | null> | undefined, isLocked: boolean) {
  useEffect(() => {
    const view = ref?.current;
    if (!view || !isLocked) return;

    setScrollEnabled(view, false);
    return () => setScrollEnabled(view, true);
  }, [ref, isLocked]);
}

function setScrollEnabled(view: ScrollView, scrollEnabled: boolean) {
  if (!isBrowser) view.setNativeProps({ scrollEnabled });
  else if (view instanceof HTMLElement) view.style.overflowY = scrollEnabled ? '' : 'hidden';
}

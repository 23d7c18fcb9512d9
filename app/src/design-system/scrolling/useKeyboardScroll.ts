import { type RefObject, useEffect } from 'react';
import { isBrowser } from '#app/phone/platform';

// Also while a modal covers the scroll view and makes all of it inert.
const STOPS = ':is(a[href], input, [tabindex="0"]):not(:disabled, :scope [inert] *)';

/** In a browser the tab key stops at a scroll view that holds no control, so that the arrows scroll it. */
export function useKeyboardScroll(ref: RefObject<unknown>) {
  useEffect(() => {
    const view = ref.current;
    if (!isBrowser || !(view instanceof HTMLElement)) return;

    const observer = new ResizeObserver(() => {
      const overflows =
        view.scrollHeight > view.clientHeight || view.scrollWidth > view.clientWidth;
      if (overflows && !view.querySelector(STOPS)) view.tabIndex = 0;
      else view.removeAttribute('tabindex');
    });

    for (const element of [view, ...view.children]) observer.observe(element);
    return () => observer.disconnect();
  }, [ref]);
}

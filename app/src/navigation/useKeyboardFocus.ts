import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { lastFocused, takeKeyboardTo } from '#app/design-system/accessibility/keyboard';
import { isBrowser } from '#app/phone/platform';
import type { RootRoutes } from '#app/routes';

const isReachable = (element?: Element | null) =>
  !!element?.isConnected && element !== document.body && !element.closest('[aria-hidden=true]');

/**
 * In a browser the focus is lost when its screen is covered or closed. It goes back to where it was
 * on the screen that is now on top, or to the title of a new one.
 */
export function useKeyboardFocus(navigation: NavigationContainerRefWithCurrent<RootRoutes>) {
  useEffect(() => {
    if (!isBrowser) return;
    const routeKey = () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined);

    const remember = ({ target }: FocusEvent) => {
      if (target instanceof Element) lastFocused.set(routeKey(), new WeakRef(target));
    };

    const recover = () => {
      if (lastFocused.size === 0 || isReachable(document.activeElement)) return;
      const titles = document.querySelectorAll('[role=heading]');
      takeKeyboardTo([lastFocused.get(routeKey())?.deref(), ...titles].find(isReachable));
    };

    document.addEventListener('focusin', remember);
    const stopListening = navigation.addListener('state', () => requestAnimationFrame(recover));

    return () => {
      document.removeEventListener('focusin', remember);
      stopListening();
    };
  }, [navigation]);
}

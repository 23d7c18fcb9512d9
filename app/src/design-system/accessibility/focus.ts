import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { useTabPressedEvent } from '#app/design-system/navigation/useTabPressedEvent';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { lastFocused } from './keyboard';

const RETURN_DELAY_MS = 250;
const FORM_ERROR_DELAY_MS = 100;

export type AccessibleRef<Element extends object = View> = RefObject<Element | null>;

/** Moves the screen reader's focus once animations have ended. Returns a cancel function. */
export function triggerAccessibleFocus(ref?: AccessibleRef<object>) {
  if (!ref?.current) return () => {};

  return screenReader.afterInteractions(async () => {
    const isEnabled = await screenReader.isEnabled().catch(() => false);
    if (isEnabled && ref.current) screenReader.focus(ref.current);
  });
}

export function useAccessibleRef<Element extends object = View>(ref?: AccessibleRef<Element>) {
  const ownRef = useRef<Element>(null);
  const accessibleRef = ref ?? ownRef;
  const setAccessibleFocus = useCallback(
    () => triggerAccessibleFocus(accessibleRef),
    [accessibleRef],
  );

  return { accessibleRef, setAccessibleFocus };
}

type Pressed = { isConnected?: boolean };

let lastPressed: Pressed | null | undefined;

/** Every press is noted, since it may open another screen. */
export const notePress = (pressed: Pressed | null | undefined) => void (lastPressed = pressed);

/** By the ref of the title of their screen. */
let openers = new WeakMap<object, Pressed>();

/** The next screen starts at its title, even if it was open below. */
export function forgetOpeners() {
  openers = new WeakMap();
  for (const route of lastFocused.keys()) lastFocused.set(route, undefined);
}

/**
 * The element gets the focus when its screen opens. On a return it goes to what opened the other
 * screen, if that is still there.
 */
export function useFocusAccessibleRefOnScreenChange<Element extends object = View>(
  ref?: AccessibleRef<Element>,
) {
  const { accessibleRef } = useAccessibleRef(ref);

  useFocusEffect(
    useCallback(() => {
      const current = openers.get(accessibleRef);
      const isReturn = !!current?.isConnected;
      const timer =
        isReturn && setTimeout(() => triggerAccessibleFocus({ current }), RETURN_DELAY_MS);
      const cancel = isReturn ? undefined : triggerAccessibleFocus(accessibleRef);

      return () => {
        if (timer) clearTimeout(timer);
        cancel?.();
        if (lastPressed) openers.set(accessibleRef, lastPressed);
        else openers.delete(accessibleRef);
      };
    }, [accessibleRef]),
  );

  return accessibleRef;
}

export function useFocusAccessibleRefOnTabPress<Element extends object = View>(
  ref?: AccessibleRef<Element>,
) {
  const { accessibleRef, setAccessibleFocus } = useAccessibleRef(ref);
  useTabPressedEvent(setAccessibleFocus);
  return accessibleRef;
}

/** The hook for a whole page, which would otherwise render again at every press on a tab. */
export function FocusOnTabPress({ target }: { target: AccessibleRef }) {
  useFocusAccessibleRefOnTabPress(target);
  return null;
}

/** After `arm()`, the element gets the focus at the next return to its screen. */
export function useNextFocusAccessibleRefOnScreenChange<Element extends object = View>(
  ref?: AccessibleRef<Element>,
  isArmedAtFirst = false,
) {
  const { accessibleRef, setAccessibleFocus } = useAccessibleRef(ref);
  const isArmed = useRef(isArmedAtFirst);
  const arm = useCallback(() => {
    isArmed.current = true;
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (isArmed.current) setTimeout(setAccessibleFocus, RETURN_DELAY_MS);
      isArmed.current = false;
    }, [setAccessibleFocus]),
  );

  return [accessibleRef, arm] as const;
}

export const focusFirstRefInErrorHandler =
  (refs: Partial<Record<string, AccessibleRef<object>>>) => (errors?: object) => {
    const [field] = Object.keys(errors ?? {});
    if (field) setTimeout(() => triggerAccessibleFocus(refs[field]), FORM_ERROR_DELAY_MS);
  };

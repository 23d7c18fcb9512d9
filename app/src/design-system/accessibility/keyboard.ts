import { type RefObject, useLayoutEffect } from 'react';
import type { GestureResponderEvent, Role } from 'react-native';
import { isBrowser } from '#app/phone/platform';

// The keys that a role requires, and that a pressable does not handle in a browser.
const KEYS: Partial<Record<Role, string>> = {
  link: 'Enter',
  checkbox: ' ',
  combobox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

type OnPress = (event: GestureResponderEvent) => void;

/** Props that let the role's key press the element. */
export function pressedByKey(role: Role | undefined, onPress: OnPress | null | undefined) {
  const key = role && KEYS[role];
  if (!isBrowser || !key || !onPress) return undefined;

  const onKeyDown = (event: GestureResponderEvent & { key?: string; repeat?: boolean }) => {
    if (event.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) onPress(event);
  };
  return { tabIndex: 0, onKeyDown } as { tabIndex: 0 };
}

/** Props that handle the given keys in a browser, also for the elements inside. */
export const onKeys = (handlers: Record<string, () => void>): object | undefined =>
  isBrowser
    ? {
        onKeyDown(event: KeyboardEvent) {
          if (!Object.hasOwn(handlers, event.key)) return;
          event.preventDefault();
          handlers[event.key]?.();
        },
      }
    : undefined;

/** Props that hide mounted but invisible content from screen readers and the tab key. */
export const outOfReach = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  ...(isBrowser && { inert: isHidden }),
});

/**
 * A browser takes the focus away from a disabled button. A busy one is therefore only marked as
 * disabled, and ignores presses. Gives the properties for it.
 */
export function useFocusKeptWhileBusy(ref: RefObject<unknown>, isBusy: boolean) {
  const isKept = isBrowser && isBusy;

  // By hand, since react-native-web turns `aria-disabled` into `disabled`.
  useLayoutEffect(() => {
    const button = ref.current;
    if (!isKept || !(button instanceof HTMLElement)) return;
    button.setAttribute('aria-disabled', 'true');
    return () => button.removeAttribute('aria-disabled');
  }, [isKept, ref]);

  return isKept ? { disabled: false, onPress: undefined, noFeedback: true } : undefined;
}

/** What last had the focus in a browser, by the key of its route. */
export const lastFocused = new Map<string | undefined, WeakRef<Element> | undefined>();

/** In a browser, scrolls to the focused element if something has just covered it. */
export function keepFocusInSight() {
  if (isBrowser) document.activeElement?.scrollIntoView({ block: 'nearest' });
}

/** In a browser, moves the keyboard focus to this element. The caller scrolls to it. */
export function takeKeyboardTo(element: unknown) {
  if (!isBrowser || !(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

import type { GestureResponderEvent, Role } from 'react-native';
import { isBrowser } from '../../phone/platform';

// The keys that a role promises, and that a pressable leaves unanswered in a browser.
const KEYS: Partial<Record<Role, string>> = {
  link: 'Enter',
  checkbox: ' ',
  combobox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

type OnPress = (event: GestureResponderEvent) => void;

/** Properties that let the key of an element's role press it. */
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

/** Properties that answer the named keys in a browser, also for the elements inside. */
export const onKeys = (answers: Record<string, () => void>): object | undefined =>
  isBrowser
    ? {
        onKeyDown(event: KeyboardEvent) {
          if (!Object.hasOwn(answers, event.key)) return;
          event.preventDefault();
          answers[event.key]?.();
        },
      }
    : undefined;

/** Properties that keep screen reader and keyboard out of what is drawn but not shown. */
export const outOfReach = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  ...(isBrowser && { inert: isHidden }),
});

/** In a browser the keyboard goes on from this element. The caller scrolls to it. */
export function takeKeyboardTo(element: unknown) {
  if (!isBrowser || !(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { View } from 'react-native';
import { takeKeyboardTo } from '#app/design-system/accessibility/keyboard';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { isBrowser } from '#app/phone/platform';

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/**
 * In a browser, traps the focus in the dialog, and returns it to what opened it. Returns the ref
 * for the dialog.
 */
export function useDialogKeyboard(onEscape?: () => void) {
  const dialogRef = useRef<View>(null);
  const escape = useLatest(onEscape);
  const [opener] = useState(() => (isBrowser ? document.activeElement : null));

  useFocusEffect(
    useCallback(() => {
      const dialog: unknown = dialogRef.current;
      if (!isBrowser || !(dialog instanceof HTMLElement)) return;

      const onKeyDown = (event: KeyboardEvent) => {
        // A sheet that one of its inputs has opened is outside it, and handles the keys itself.
        if ((document.activeElement?.closest('[aria-modal]') ?? dialog) !== dialog) return;

        if (event.key === 'Escape' && !event.repeat) escape.current?.();
        if (event.key === 'Tab') keepInside(dialog, event);
      };

      dialog.tabIndex = -1;
      if (!dialog.contains(document.activeElement)) takeKeyboardTo(dialog);
      // In the capture phase: a text field stops key events from bubbling.
      document.addEventListener('keydown', onKeyDown, true);

      return () => {
        document.removeEventListener('keydown', onKeyDown, true);
        if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
      };
    }, [escape, opener]),
  );

  return dialogRef;
}

/** Makes the tab key cycle inside `dialog`. */
export function keepInside(dialog: HTMLElement, event: KeyboardEvent) {
  const stops = Array.from(dialog.querySelectorAll<HTMLElement>(STOPS)).filter(
    stop => stop.tabIndex >= 0 && !stop.matches(':disabled, [inert] *'),
  );
  if (event.shiftKey) stops.reverse();

  const current = document.activeElement;
  const isLeaving = current === stops.at(-1) || current === dialog || !dialog.contains(current);
  if (!isLeaving) return;

  event.preventDefault();
  stops[0]?.focus();
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { View } from 'react-native';
import { isBrowser } from '../../phone/platform';
import { takeKeyboardTo } from '../accessibility/keyboard';
import { useLatest } from '../hooks/useLatest';

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/**
 * In a browser the keyboard's focus enters the dialog, stays in it, and returns to what opened it.
 * Gives the reference for the dialog.
 */
export function useDialogKeyboard(onEscape?: () => void) {
  const dialogRef = useRef<View>(null);
  const escape = useLatest(onEscape);
  const [opener] = useState(() => (isBrowser ? document.activeElement : null));

  useFocusEffect(
    useCallback(() => {
      const dialog: unknown = dialogRef.current;
      if (!isBrowser || !(dialog instanceof HTMLElement)) return;

      const answer = (event: KeyboardEvent) => {
        // A sheet that one of its inputs has opened lies outside it, and answers the keys itself.
        if ((document.activeElement?.closest('[aria-modal]') ?? dialog) !== dialog) return;

        if (event.key === 'Escape' && !event.repeat) escape.current?.();
        if (event.key === 'Tab') keepInside(dialog, event);
      };

      dialog.tabIndex = -1;
      if (!dialog.contains(document.activeElement)) takeKeyboardTo(dialog);
      // On the way down: a text field lets no key rise.
      document.addEventListener('keydown', answer, true);

      return () => {
        document.removeEventListener('keydown', answer, true);
        if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
      };
    }, [escape, opener]),
  );

  return dialogRef;
}

/** Lets the tab key go round inside `dialog`. */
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

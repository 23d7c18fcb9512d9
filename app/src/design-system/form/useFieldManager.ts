import { useEffect, useEffectEvent, useState } from 'react';
import type { HostInstance, View } from 'react-native';
import { type AccessibleRef, useAccessibleRef } from '#app/design-system/accessibility/focus';
import { takeKeyboardTo } from '#app/design-system/accessibility/keyboard';
import { useScroll } from '#app/design-system/hooks/useScroll';
import { useIntl } from '#app/intl';
import { useFormContext } from './Form';
import type { Path } from './paths';
import { useField } from './useField';

/** How an input is bound to a field of the enclosing form. */
export type FieldBinding<Value> = {
  fieldPath: Path<Value | null | undefined>;
  /**
   * The form refused to submit, and this field is invalid. The listener must scroll to the first
   * such field; without a listener the field does that itself.
   */
  onError?(isFirst: boolean): void;
};

// Time for an accordion to start opening and for the error to be drawn.
const REVEAL_DELAY_MS = 100;

// Fields mount in the order in which they appear on the page.
let lastRank = 0;

/** All that an input needs of its field. */
export function useFieldManager<Value, Element extends HostInstance = View>(
  fieldPath: Path<Value>,
  onError?: (isFirst: boolean) => void,
  ref?: AccessibleRef<Element>,
  forceAccessibleFocusOnError = false,
) {
  const { shownError, isTouched, setTouched, ...field } = useField(fieldPath);
  const errorMessage = useErrorText(shownError);
  const { accessibleRef, setAccessibleFocus } = useAccessibleRef(ref);
  const { scrollToElement, canScroll } = useScroll(accessibleRef);

  useRefusal(fieldPath, isFirst => {
    onError?.(isFirst);
    if (!isFirst || (onError && !forceAccessibleFocusOnError)) return;
    const focus = () => {
      takeKeyboardTo(accessibleRef.current);
      setAccessibleFocus();
    };
    const reveal = () => (canScroll ? scrollToElement(focus) : focus());
    setTimeout(reveal, REVEAL_DELAY_MS);
  });

  return {
    ...field,
    errorMessage,
    accessibleRef,
    isValid: isTouched && !shownError && !!field.value,
    onBlur: () => setTouched(),
  };
}

/** Calls `listener` when the form refuses to submit and there is an error at or below the path. */
export function useRefusal({ _path: path }: Path, listener: (isFirst: boolean) => void) {
  const form = useFormContext();
  const [rank] = useState(() => ++lastRank);
  const tell = useEffectEvent(listener);

  useEffect(
    () => form.watch({ path, rank, onRefused: isFirst => tell(isFirst) }),
    [form, path, rank],
  );
}

/** An error is a key, or already a sentence when it came from the back end. */
export function useErrorText(error?: string) {
  const { t } = useIntl();
  if (!error || /\W/.test(error)) return error;

  const texts: Record<string, string> = t('form.errors');
  return Object.hasOwn(texts, error) ? texts[error] : t('form.errors.generic');
}

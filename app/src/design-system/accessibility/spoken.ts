import { isBrowser } from '#app/phone/platform';

/** Props that replace an element's text when it is spoken. A browser ignores a label without a role. */
export const spokenAs = (label?: string): { accessibilityLabel?: string; role?: 'img' } => ({
  accessibilityLabel: label,
  role: isBrowser && label ? 'img' : undefined,
});

/** A spoken label in which the screen reader pauses after each part. */
export const withPause = (...parts: (string | number | false | null | undefined)[]) =>
  [...parts.filter(Boolean), ''].join(' , ');

export const formatAccessibleTime = (time: { format(pattern: string): string }) =>
  time.format('HH[h]mm');

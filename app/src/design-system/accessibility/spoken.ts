/** A spoken label in which the screen reader pauses after each part. */
export const withPause = (...parts: (string | number | false | null | undefined)[]) =>
  [...parts.filter(Boolean), ''].join(' , ');

export const formatAccessibleTime = (time: { format(pattern: string): string }) =>
  time.format('HH[h]mm');

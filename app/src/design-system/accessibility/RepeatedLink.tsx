import type { PropsWithChildren } from 'react';
import { isBrowser } from '#app/phone/platform';
import { AccessibleOnlyView } from './AccessibleOnlyView';

/**
 * Repeats a link of the paragraph above, since a phone's screen reader cannot stop inside a text.
 * A browser can, and there the copy would be a tab stop that nobody sees.
 */
export const RepeatedLink = ({ children }: PropsWithChildren) =>
  isBrowser ? null : <AccessibleOnlyView>{children}</AccessibleOnlyView>;

import { type FunctionComponent, memo } from 'react';

/**
 * Draws a component again only when the data in its props has changed. Functions are not compared,
 * so each must depend on nothing but that data.
 */
export const memoByContent = <Props extends object>(Component: FunctionComponent<Props>) =>
  memo(Component, (before, after) => JSON.stringify(before) === JSON.stringify(after));

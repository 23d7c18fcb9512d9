// In a browser the tab key stops once in a grid of buttons, and the arrows do the rest.
import { isBrowser } from '#app/phone/platform';
import { onKeys } from './keyboard';

export const gridCell = (isTabStop: boolean): object | undefined =>
  isBrowser ? { dataSet: { cell: true }, tabIndex: isTabStop ? 0 : -1 } : undefined;

/** The arrows go on into the next grid of the screen, as from one month to the next. */
export const gridKeys = (columns: number) =>
  onKeys({
    ArrowLeft: () => moveBy(-1),
    ArrowRight: () => moveBy(1),
    ArrowUp: () => moveBy(-columns),
    ArrowDown: () => moveBy(columns),
  });

function moveBy(step: number) {
  const cells = [...document.querySelectorAll<HTMLElement>('[data-cell]:not([inert] *)')];
  const current = cells.findIndex(cell => cell === document.activeElement);
  if (current >= 0) cells[current + step]?.focus();
}

// In a browser the tab key stops once in all grids of a screen, and other keys move inside them.
import { isBrowser } from '#app/phone/platform';
import { onKeys } from './keyboard';

/** The tab key and the page keys enter a grid at this cell. */
export const gridCell = (isEntry: boolean): object | undefined =>
  isBrowser ? { dataSet: { cell: true }, tabIndex: isEntry ? 0 : -1 } : undefined;

/** The keys go on into the next grid of the screen, as from one month to the next. */
export const gridKeys = (columns: number): object => ({
  ...onKeys({
    ArrowLeft: () => moveBy(-1),
    ArrowRight: () => moveBy(1),
    ArrowUp: () => moveBy(-columns),
    ArrowDown: () => moveBy(columns),
    PageUp: () => moveBy(-1, isEntry),
    PageDown: () => moveBy(1, isEntry),
  }),
  onKeyDownCapture: isBrowser ? leaveByTab : undefined,
});

const isEntry = (cell: HTMLElement) => cell.tabIndex === 0;

const cellsOnScreen = () => [
  ...document.querySelectorAll<HTMLElement>('[data-cell]:not([inert] *)'),
];

function moveBy(step: number, isStop = (_cell: HTMLElement) => true) {
  const current = document.activeElement;
  const cells = cellsOnScreen().filter(cell => cell === current || isStop(cell));
  const place = cells.findIndex(cell => cell === current);
  if (place >= 0) cells[place + step]?.focus();
}

/** The browser goes on from the last cell, or back from the first. */
function leaveByTab({ key, shiftKey }: KeyboardEvent) {
  if (key === 'Tab')
    cellsOnScreen()
      .at(shiftKey ? 0 : -1)
      ?.focus({ preventScroll: true });
}

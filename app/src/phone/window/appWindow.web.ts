import { Dimensions, useWindowDimensions } from 'react-native';
import { phone, recorded } from '#app/phone/browser/phone';
import type { AppWindow, WindowSize } from './appWindow.types';

// Unit tests have no document.
globalThis.document?.addEventListener('visibilitychange', () =>
  phone.fire('appState', document.hidden ? 'background' : 'active'),
);

// A phone keeps the layout of a page that another one covers. A browser reports its elements as empty,
// and the navigation would draw all its frames again, now and on the return.
if (globalThis.ResizeObserver)
  globalThis.ResizeObserver = class extends ResizeObserver {
    constructor(report: ResizeObserverCallback) {
      super((entries, observer) => {
        const shown = entries.filter(({ target }) => target.checkVisibility());
        if (shown.length > 0) report(shown, observer);
      });
    }
  };

// In a large window the app is shown in a phone-wide column. index.html has the same numbers.
const COLUMN_WIDTH = 430;
const LARGE_WINDOW = 560;

const inColumn = ({ width, height }: WindowSize): WindowSize => ({
  width: Math.min(width, height) >= LARGE_WINDOW ? COLUMN_WIDTH : width,
  height,
});

export const useWindowSize = () => inColumn(useWindowDimensions());

export const appWindow: AppWindow = {
  size: () => inColumn(Dimensions.get('window')),
  themeTextScale: () => Number.parseInt(phone.settings.textSize) / 100,
  appState: () => phone.appState,
  onAppState: listener => phone.on('appState', listener),
  holdBootSplash: recorded('appWindow', 'holdBootSplash'),
  hideBootSplash: recorded('appWindow', 'hideBootSplash'),
};

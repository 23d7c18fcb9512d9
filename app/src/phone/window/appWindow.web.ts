import { Dimensions, useWindowDimensions } from 'react-native';
import { phone, recorded } from '#app/phone/browser/phone';
import type { AppWindow, WindowSize } from './appWindow.types';

// Unit tests have no document.
globalThis.document?.addEventListener('visibilitychange', () =>
  phone.fire('appState', document.hidden ? 'background' : 'active'),
);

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

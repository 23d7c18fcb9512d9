import { Dimensions } from 'react-native';
import type { AppWindow } from './appWindow.types';
import { phone, recorded } from '../browser/phone';

// Unit tests have no document.
globalThis.document?.addEventListener('visibilitychange', () =>
  phone.fire('appState', document.hidden ? 'background' : 'active'),
);

export const appWindow: AppWindow = {
  size: () => Dimensions.get('window'),
  appState: () => phone.appState,
  onAppState: listener => phone.on('appState', listener),
  holdBootSplash: recorded('appWindow', 'holdBootSplash'),
  hideBootSplash: recorded('appWindow', 'hideBootSplash'),
};

import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import { AppState, type AppStateStatus, Dimensions, useWindowDimensions } from 'react-native';
import type { AppStateName, AppWindow, WindowSize } from './appWindow.types';

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const useWindowSize: () => WindowSize = useWindowDimensions;

export const appWindow: AppWindow = {
  size: () => Dimensions.get('window'),
  themeTextScale: () => 1,
  appState: () => nameOf(AppState.currentState),

  onAppState(listener) {
    const subscription = AppState.addEventListener('change', state => listener(nameOf(state)));
    return () => subscription.remove();
  },

  holdBootSplash: () => void preventAutoHideAsync(),
  hideBootSplash: hide,
};

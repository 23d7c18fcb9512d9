import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import { AppState, type AppStateStatus, Dimensions } from 'react-native';
import type { AppStateName, AppWindow } from './appWindow.types';

const nameOf = (state: AppStateStatus): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appWindow: AppWindow = {
  size: () => Dimensions.get('window'),
  appState: () => nameOf(AppState.currentState),

  onAppState(listener) {
    const subscription = AppState.addEventListener('change', state => listener(nameOf(state)));
    return () => subscription.remove();
  },

  holdBootSplash: () => void preventAutoHideAsync(),
  hideBootSplash: hide,
};

import { NavigationBar } from 'expo-navigation-bar';
import { BackHandler, Keyboard, StatusBar } from 'react-native';
import { isANDROID } from '../platform';
import type { SystemBars } from './systemBars.types';

export const systemBars: SystemBars = {
  // The app is drawn edge to edge: the bar shows the screen below it, and only its buttons can be set.
  setNavigationBar() {
    if (isANDROID) NavigationBar.setStyle('dark');
  },

  statusBarHeight: () => StatusBar.currentHeight ?? 0,

  onKeyboard(listener) {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => listener('willShow')),
      Keyboard.addListener('keyboardDidShow', () => listener('shown')),
      Keyboard.addListener('keyboardDidHide', () => listener('hidden')),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  },

  dismissKeyboard: () => Keyboard.dismiss(),

  onBackKey(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};

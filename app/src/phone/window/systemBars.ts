import { NavigationBar } from 'expo-navigation-bar';
import { BackHandler, Keyboard } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isANDROID } from '#app/phone/platform';
import { setNavigationBarColour } from './navigationBarColour';
import type { SystemBars } from './systemBars.types';

export const systemBars: SystemBars = {
  // The bar itself is transparent, and only the colour of its buttons can be set.
  setNavigationBar(colour) {
    if (!isANDROID) return;
    setNavigationBarColour(colour);
    NavigationBar.setStyle('dark');
  },

  navigationBarHeight: () => (isANDROID ? (initialWindowMetrics?.insets.bottom ?? 0) : 0),

  onKeyboard(listener) {
    const subscriptions = [
      // Android reports a keyboard only once it is there.
      Keyboard.addListener(isANDROID ? 'keyboardDidShow' : 'keyboardWillShow', () =>
        listener('willShow'),
      ),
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

import { Linking } from 'react-native';
import { isIOS } from '#app/phone/platform';
import type { Links } from './links.types';

export const links: Links = {
  canOpen: url => Linking.canOpenURL(url).catch(() => false),
  open: url => Linking.openURL(url),

  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  openAppSettings: () => (isIOS ? Linking.openURL('app-settings:') : Linking.openSettings()),
};

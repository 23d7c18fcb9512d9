import { Linking } from 'react-native';
import type { Links } from './links.types';
import { isIOS } from '../platform';

export const links: Links = {
  canOpen: url => Linking.canOpenURL(url).catch(() => false),
  open: url => Linking.openURL(url),

  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  openAppSettings: () => (isIOS ? Linking.openURL('app-settings:') : Linking.openSettings()),
};

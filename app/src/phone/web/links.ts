import { Linking } from 'react-native';
import { isIOS } from '#app/phone/platform';
import type { Links } from './links.types';

/** Who opens the address: an app that takes web addresses without a host, so all of them. */
const BROWSER = 'SEL;action=android.intent.action.VIEW;scheme=https';

// Android would open a link to the app in the app itself.
const forBrowser = (url: string) =>
  url.replace(/^(https?):(.*)$/is, `intent:$2#Intent;scheme=$1;${BROWSER};end`);

export const links: Links = {
  canOpen: url => Linking.canOpenURL(url).catch(() => false),
  open: url => Linking.openURL(url),
  openInBrowser: url => Linking.openURL(isIOS ? url : forBrowser(url)),

  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  openAppSettings: () => (isIOS ? Linking.openURL('app-settings:') : Linking.openSettings()),
};

import { useModalNavigation } from '#app/Hooks';
import { isIOS } from '#app/phone/platform';
import { queryParameter } from '../queryParameter';
import { rememberMeRelay } from './rememberMeRelay';

/** Shows the login page of the single sign-on, until it redirects to an address with a code. */
export function useVarnLoginPopup() {
  const { navigate } = useModalNavigation();

  return (url: string, onCode: (code: string) => void, onError: () => void) => {
    let hasEnded = false;

    navigate('WebViewModal', {
      uri: url,
      ...(isIOS && rememberMeRelay(url)),
      onError,
      onShouldStartLoadWithRequest({ url: address, isTopFrame = true }) {
        const code = isTopFrame && queryParameter(address, 'code');
        if (!code) return true;
        // The page stays mounted while its modal slides away, and may try again.
        if (!hasEnded) onCode(code);
        hasEnded = true;
        return false;
      },
    });
  };
}

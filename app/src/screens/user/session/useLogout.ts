import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useModalNavigation } from '#app/design-system/navigation';
import { trackAuthEvent } from '#app/tracking/trackAuthEvent';

const { actions, selectors } = Store.User;

/** Ends the app's own session. */
export function useLocalLogout() {
  const dispatch = useDispatch();

  return () => {
    trackAuthEvent({ event: 'logout' });
    dispatch(actions.logout());
  };
}

/**
 * Ends the session of the single sign-on, where the account has one, by showing its logout page.
 * `finish` runs once: when the page redirects to its final address, fails, or is closed.
 */
export function useLogoutPage() {
  const { navigate } = useModalNavigation();
  const logoutUrl = useSelector(selectors.logoutUrlSelector);

  return (finish: () => void, isLastAddress = (url: string) => url !== logoutUrl) => {
    if (!logoutUrl) return finish();

    let hasFinished = false;
    const finishOnce = () => {
      if (hasFinished) return;
      hasFinished = true;
      finish();
    };

    navigate('WebViewModal', {
      uri: logoutUrl,
      onError: finishOnce,
      onClosed: finishOnce,
      onShouldStartLoadWithRequest({ url }) {
        if (!isLastAddress(url)) return true;
        finishOnce();
        return false;
      },
    });
  };
}

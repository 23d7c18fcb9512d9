import type { Action } from '@reduxjs/toolkit';
import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useModalNavigation } from '#app/Hooks';
import { fireAndForget } from '#app/phone/fireAndForget';
import { cookies } from '#app/phone/storage/cookies';
import { trackAuthEvent } from '#app/tracking/trackAuthEvent';

const { actions, selectors } = Store.User;

/** Ends the app's own session. */
export function useLocalLogout(logout: () => Action = actions.logout) {
  const dispatch = useDispatch();

  return () => {
    trackAuthEvent({ event: 'logout' });
    dispatch(logout());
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
    const end = (isSignedOff: boolean) => {
      if (hasFinished) return;
      hasFinished = true;
      if (!isSignedOff) forgetSignOn(logoutUrl);
      finish();
    };

    navigate('WebViewModal', {
      uri: logoutUrl,
      onError: () => end(false),
      onClosed: () => end(false),
      onShouldStartLoadWithRequest({ url, isTopFrame = true }) {
        if (!isTopFrame || !isLastAddress(url)) return true;
        end(true);
        return false;
      },
    });
  };
}

/** Or the next person would be logged in without a password. */
const forgetSignOn = (logoutUrl: string) =>
  fireAndForget(
    () => cookies.removeAll([logoutUrl]),
    'The cookies of the single sign-on could not be removed',
  );

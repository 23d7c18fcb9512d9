import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import { browserPage } from '#app/phone/window/browserPage';
import type { RootRoutes } from '#app/routes';

/** Makes the browser's back button act as the phone's back key, with the same guards. */
export function useBrowserBackButton(navigation: NavigationContainerRef<RootRoutes>) {
  useEffect(
    () =>
      navigation.addListener('state', () => navigation.canGoBack() && browserPage.holdBackButton()),
    [navigation],
  );

  useEffect(
    () =>
      browserPage.onUnhandledBack(() => {
        const canGoBack = navigation.canGoBack();
        if (canGoBack) navigation.goBack();
        return canGoBack;
      }),
    [navigation],
  );
}

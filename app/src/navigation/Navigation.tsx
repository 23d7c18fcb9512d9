import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type PropsWithChildren, useMemo } from 'react';
import { useTheme } from '#app/design-system/styling';
import { Provider as IntlProvider } from '#app/intl/intl-context';
import type { RootRoutes } from '#app/routes';
import { hideHarmlessWarnings } from './harmlessWarnings';
import { linkingConfig } from './links/linkingConfig';
import { useLinks } from './links/useLinks';
import { RootNavigator } from './RootNavigator';
import { useBrowserBackButton } from './useBrowserBackButton';
import { useKeyboardFocus } from './useKeyboardFocus';
import { useRouteTracking } from './useRouteTracking';
import { useReferenceData } from './watchers/useReferenceData';

if (__DEV__) hideHarmlessWarnings();

export function Navigation({ children }: PropsWithChildren) {
  const navigation = useNavigationContainerRef<RootRoutes>();
  const theme = useNavigationTheme();
  const routeTracking = useRouteTracking(navigation);
  useLinks(navigation);
  useBrowserBackButton(navigation);
  useKeyboardFocus(navigation);
  useReferenceData(navigation);

  return (
    <NavigationContainer
      ref={navigation}
      theme={theme}
      linking={linkingConfig}
      documentTitle={{ enabled: false }}
      {...routeTracking}
    >
      <IntlProvider>
        <RootNavigator />
        {children}
      </IntlProvider>
    </NavigationContainer>
  );
}

function useNavigationTheme() {
  const { primary, grey } = useTheme().colors;

  return useMemo(
    () => ({
      ...DefaultTheme,
      colors: { ...DefaultTheme.colors, primary: primary.main, background: grey.background },
    }),
    [primary, grey],
  );
}

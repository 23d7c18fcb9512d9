import { NavigationContainer } from '@react-navigation/native';
import { type ComponentProps, type PropsWithChildren, useEffect } from 'react';
import { KeyboardAvoidingView, StatusBar } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import styled, { _private, activeTheme } from '#app/design-system/styling';
import { AboveNavigationBar } from '#app/phone/window/navigationBar';
import { AppCrash } from '#app/screens/shell/Crash';
import { PushIdentity } from '#app/tracking/push/PushIdentity';
import { UserPropertiesTracker } from '#app/tracking/UserPropertiesTracker';
import { ErrorBoundary } from './ErrorBoundary';
import { prefetchScreens } from './lazyScreen';
import { Navigation } from './Navigation';
import { checkEnvConfig } from './start/checkEnvConfig';
import { SplashScreen } from './start/SplashScreen';
import { useServiceStart } from './start/useServiceStart';
import { eraseStore } from './store/openStore';
import { StoreProvider } from './store/StoreProvider';
import { ThemeWrapper } from './ThemeWrapper';

/** `children` are rendered beside the root navigator, inside the same providers as a screen. */
export function App({ children }: PropsWithChildren) {
  const { pushIdentity, startServices } = useServiceStart();
  useEffect(checkEnvConfig, []);

  const afterSplash = () => {
    startServices();
    prefetchScreens();
  };

  return (
    <ThemeWrapper>
      <ErrorBoundary fallback={crashPage}>
        <StoreProvider>
          <Screens pushIdentity={pushIdentity}>{children}</Screens>
        </StoreProvider>
      </ErrorBoundary>
      <SplashScreen onAnimationEnd={afterSplash} />
    </ThemeWrapper>
  );
}

type ScreensProps = PropsWithChildren<{ pushIdentity: ComponentProps<typeof PushIdentity>['ref'] }>;

// A module loads at its first use. As a component of its own, all this loads behind the splash.
function Screens({ pushIdentity, children }: ScreensProps) {
  return (
    <>
      <UserPropertiesTracker />
      <PushIdentity ref={pushIdentity} />
      <StatusBar
        barStyle="light-content"
        backgroundColor={_private.privateDefaultTheme.colors.primary.main}
      />
      <Backdrop>
        <SafeAreaProvider>
          <AboveNavigationBar>
            <SafeSides edges={['right', 'left']}>
              <AboveKeyboard behavior="padding">
                <Navigation>{children}</Navigation>
              </AboveKeyboard>
            </SafeSides>
          </AboveNavigationBar>
        </SafeAreaProvider>
      </Backdrop>
    </>
  );
}

// Buttons react to their screen's focus, so they need a navigation container.
const crashPage = (retry: () => void) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <AppCrash onRetry={retry} onErase={() => void eraseStore().finally(retry)} />
  </NavigationContainer>
);

const Backdrop = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.primary.main};
`;

const SafeSides = styled(SafeAreaView)`
  flex: 1;
  background-color: ${activeTheme.colors.grey.background};
`;

const AboveKeyboard = styled(KeyboardAvoidingView)`
  flex: 1;
`;

import { type PropsWithChildren, useEffect } from 'react';
import { KeyboardAvoidingView, StatusBar } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import styled, { _private, activeTheme } from '../design-system/styling';
import { useTypeface } from '../design-system/theme/useTypeface';
import { isIOS } from '../phone/platform';
import { PushIdentity } from '../tracking/push/PushIdentity';
import { UserPropertiesTracker } from '../tracking/UserPropertiesTracker';
import { prefetchScreens } from './lazyScreen';
import { Navigation } from './Navigation';
import { checkEnvConfig } from './start/checkEnvConfig';
import { SplashScreen } from './start/SplashScreen';
import { useServiceStart } from './start/useServiceStart';
import { StoreProvider } from './store/StoreProvider';
import { ThemeWrapper } from './ThemeWrapper';

/** `children` stand beside the root navigator, with all that a screen has around it. */
export function App({ children }: PropsWithChildren) {
  const { pushIdentity, startServices } = useServiceStart();
  const canDrawTexts = useTypeface();
  useEffect(checkEnvConfig, []);
  if (!canDrawTexts) return null;

  const afterSplash = () => {
    startServices();
    prefetchScreens();
  };

  return (
    <ThemeWrapper>
      <StoreProvider>
        <UserPropertiesTracker />
        <PushIdentity ref={pushIdentity} />
        <StatusBar
          barStyle="light-content"
          backgroundColor={_private.privateDefaultTheme.colors.primary.main}
        />
        <Backdrop>
          <SafeAreaProvider>
            <SafeSides edges={['right', 'left']}>
              <AboveKeyboard behavior={isIOS ? 'padding' : 'height'}>
                <Navigation>{children}</Navigation>
              </AboveKeyboard>
            </SafeSides>
          </SafeAreaProvider>
        </Backdrop>
      </StoreProvider>
      <SplashScreen onAnimationEnd={afterSplash} />
    </ThemeWrapper>
  );
}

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

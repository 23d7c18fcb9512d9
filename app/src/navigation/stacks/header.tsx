import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { HeaderBackButton } from '#app/design-system/headers/HeaderBackButton';
import { HeaderTitle } from '#app/design-system/headers/HeaderTitle';
import { elevation, useTheme } from '#app/design-system/styling';
import { isANDROID, isBrowser, isIOS } from '#app/phone/platform';

// In a browser the tab key would reach the floating headers of covered screens.
export const HEADER_MODE = isIOS && !isBrowser ? 'float' : 'screen';

/** The header shared by all stacks. */
export function useStackOptions(): StackNavigationOptions {
  const { primary, common } = useTheme().colors;

  return {
    headerMode: HEADER_MODE,
    headerStyle: { backgroundColor: primary.main, elevation: elevation.initial },
    headerShadowVisible: false,
    headerTintColor: common.white,
    headerBackButtonDisplayMode: 'minimal',
    headerLeft: props => (props.canGoBack ? <HeaderBackButton {...props} /> : null),
    headerTitle: ({ children }) => <HeaderTitle title={children} />,
    headerTitleAlign: 'center',
    title: '',
    cardStyle: { flex: 1 },
  };
}

export const useAccountStackOptions = (): StackNavigationOptions => ({
  ...useStackOptions(),
  ...(isANDROID && { cardStyleInterpolator: CardStyleInterpolators.forRevealFromBottomAndroid }),
});

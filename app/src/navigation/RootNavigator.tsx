import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { type ComponentType, useEffect } from 'react';
import { useIntl } from '#app/intl';
import { browserPage } from '#app/phone/window/browserPage';
import type { ModalProps, ModalRoutes, RootRoutes } from '#app/routes';
import { ignoreLateBack } from './ignoreLateBack';
import { lazyScreen } from './lazyScreen';
import { fullScreenModals, transparentModals } from './modals';
import { RootTabs, titleOfTab } from './RootTabs';
import { screenLayout } from './screenLayout';
import { AfterSalesStack } from './stacks/AfterSalesStack';
import { UserNavigator } from './stacks/accountStacks';
import { FavouritesNavigator, MyFavouritesNavigator } from './stacks/favouritesStacks';
import { MoresStack, TrafficInfoNavigator } from './stacks/moreStacks';
import { SalesStack } from './stacks/SalesStack';
import { useStartLoads } from './start/useStartLoads';

const { Navigator, Group, Screen } = createStackNavigator<RootRoutes>();

const UpdateScreen = lazyScreen('UpdateScreen');

const modals: { [Name in keyof ModalRoutes]: ComponentType<ModalProps<Name>> } = {
  ...fullScreenModals,
  ...transparentModals,
};

const screensOf = (group: Partial<typeof modals>) =>
  (Object.keys(group) as (keyof ModalRoutes)[]).map(name => (
    <Screen key={name} name={name} component={modals[name] as ComponentType} />
  ));

// Without a height of its own, a browser's card grows with its content and nothing in it scrolls.
const MODAL: StackNavigationOptions = {
  presentation: 'modal',
  headerShown: false,
  // Otherwise the back arrow of the next page would speak the name of the route.
  title: '',
  cardStyle: { flex: 1 },
};
const CARD: StackNavigationOptions = {
  ...TransitionPresets.DefaultTransition,
  presentation: 'card',
};
const TRANSPARENT: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  // Without an animation a browser draws no overlay.
  animation: 'default',
  // On iOS a swipe would also dismiss the dialogs that only their own buttons may close.
  // With `gestureEnabled: false`, Animated throws when a page opens together with a dialog.
  gestureResponseDistance: 0,
};

export function RootNavigator() {
  const { t, currentLocale = '' } = useIntl();
  useEffect(() => browserPage.setLanguage(currentLocale), [currentLocale]);
  useStartLoads();

  return (
    <Navigator
      initialRouteName="RootTabs"
      screenOptions={MODAL}
      screenLayout={screenLayout}
      UNSTABLE_router={ignoreLateBack}
    >
      <Screen name="UpdateScreen" component={UpdateScreen} />
      <Screen
        name="RootTabs"
        component={RootTabs}
        // The back arrow of the next page speaks this title.
        options={({ route }) => ({ title: t(titleOfTab(getFocusedRouteNameFromRoute(route))) })}
      />
      <Group screenOptions={CARD}>
        <Screen name="Sales" component={SalesStack} />
        <Screen name="AfterSales" component={AfterSalesStack} />
        <Screen name="User" component={UserNavigator} />
        <Screen name="Favourites" component={FavouritesNavigator} />
        <Screen name="MyFavourites" component={MyFavouritesNavigator} />
        <Screen name="Mores" component={MoresStack} />
        <Screen name="TrafficInfo" component={TrafficInfoNavigator} />
      </Group>
      {screensOf(fullScreenModals)}
      <Group screenOptions={TRANSPARENT}>{screensOf(transparentModals)}</Group>
    </Navigator>
  );
}

import { useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useAndroidBackHandler } from '#app/design-system/hooks/useAndroidBackHandler';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { FavouritesRoutes, MyFavouritesRoutes } from '#app/routes';
import { useAccountStackOptions, useStackOptions } from './header';
import { Features } from './sharedScreens';

const Mine = createStackNavigator<MyFavouritesRoutes>();
const { Navigator, Screen } = createStackNavigator<FavouritesRoutes>();

const FavouriteTabs = lazyScreen('FavouriteTabs');
const UpdateStation = lazyScreen('UpdateStation');
const UpdateTrip = lazyScreen('UpdateTrip');
const UpdatePassenger = lazyScreen('UpdatePassenger');

export function MyFavouritesNavigator() {
  const { t } = useIntl();
  const isLoggedIn = useSelector(Store.User.selectors.isLoggedInSelector);

  return (
    <Mine.Navigator screenOptions={{ ...useAccountStackOptions(), title: t('favourites.title') }}>
      {isLoggedIn ? (
        <Mine.Screen name="FavouriteTabs" component={FavouriteTabs} />
      ) : (
        <Mine.Screen name="Features" component={Features} options={{ headerShown: false }} />
      )}
    </Mine.Navigator>
  );
}

/** The pages that change one favourite. Android's back key does not leave them. */
export function FavouritesNavigator() {
  const { t } = useIntl();
  const { isFocused } = useNavigation();
  const isAuthenticated = useSelector(Store.User.selectors.isAuthenticatedSelector);
  // A page above them is left as usual.
  useAndroidBackHandler(isFocused);

  return (
    <Navigator screenOptions={{ ...useStackOptions(), title: t('favourites.title') }}>
      {isAuthenticated ? (
        <>
          <Screen name="UpdateFavouriteStation" component={UpdateStation} />
          <Screen name="UpdateFavouriteTrip" component={UpdateTrip} />
          <Screen name="UpdatePassenger" component={UpdatePassenger} />
        </>
      ) : (
        <Screen name="Features" component={Features} />
      )}
    </Navigator>
  );
}

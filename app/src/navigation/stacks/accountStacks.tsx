import { createStackNavigator } from '@react-navigation/stack';
import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { preventBackNavigation, useRootTabNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import { lazyScreen } from '#app/navigation/lazyScreen';
import type { MyAccountRoutes, UserRoutes } from '#app/routes';
import { MyFavouritesNavigator } from './favouritesStacks';
import { useAccountStackOptions } from './header';
import { CheckVarnConnect, Features, Login } from './sharedScreens';

const MyAccount = createStackNavigator<MyAccountRoutes>();
const { Navigator, Screen } = createStackNavigator<UserRoutes>();

const Account = lazyScreen('Account');
const UpdateAccount = lazyScreen('UpdateAccount');
const CreditCards = lazyScreen('CreditCards');
const UpdatePassword = lazyScreen('UpdatePassword');
const AccountVouchers = lazyScreen('AccountVouchers');
const ForgottenPassword = lazyScreen('ForgottenPassword');
const ResetPassword = lazyScreen('ResetPassword');
const Loader = lazyScreen('Loader');

const useIsLoggedIn = () => useSelector(Store.User.selectors.isLoggedInSelector);

export function MyAccountNavigator() {
  const isLoggedIn = useIsLoggedIn();

  return (
    <MyAccount.Navigator screenOptions={{ ...useAccountStackOptions(), headerShown: false }}>
      {isLoggedIn ? (
        <MyAccount.Screen name="Account" component={Account} />
      ) : (
        <MyAccount.Screen name="Features" component={Features} />
      )}
    </MyAccount.Navigator>
  );
}

/**
 * A login or a logout swaps its routes. If the current route is removed, it restarts at the first.
 */
export function UserNavigator() {
  const { t } = useIntl();
  const tabs = useRootTabNavigation();
  const isLoggedIn = useIsLoggedIn();
  const { menu, login, forgottenPassword, updatePassword } = t('user');

  return (
    <Navigator screenOptions={useAccountStackOptions()}>
      {isLoggedIn ? (
        <>
          <Screen
            name="UpdateAccount"
            component={UpdateAccount}
            options={{ title: menu.myInformation }}
            listeners={{ beforeRemove: preventBackNavigation(() => tabs.navigate('MyAccount')) }}
          />
          <Screen
            name="CreditCards"
            component={CreditCards}
            options={{ title: menu.myCreditCards }}
          />
          <Screen
            name="UpdatePassword"
            component={UpdatePassword}
            options={{ title: updatePassword.title }}
          />
          <Screen
            name="Vouchers"
            component={AccountVouchers}
            options={{ title: menu.myVouchers }}
          />
          <Screen
            name="Favourites"
            component={MyFavouritesNavigator}
            options={{ headerShown: false }}
          />
        </>
      ) : (
        <>
          <Screen
            name="CheckMailVarnConnect"
            component={CheckVarnConnect}
            options={{ title: login.cta }}
          />
          <Screen name="Login" component={Login} options={{ title: login.cta }} />
          <Screen
            name="ForgottenPassword"
            component={ForgottenPassword}
            options={{ title: forgottenPassword.title }}
          />
        </>
      )}
      <Screen
        name="ResetPassword"
        component={ResetPassword}
        options={{ title: updatePassword.title, headerLeft: () => null }}
        listeners={{ beforeRemove: preventBackNavigation() }}
      />
      <Screen name="Loader" component={Loader} options={{ title: t('misc.loading') }} />
    </Navigator>
  );
}

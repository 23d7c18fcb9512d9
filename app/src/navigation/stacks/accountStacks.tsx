import { createStackNavigator } from '@react-navigation/stack';
import { lazyScreen } from '../lazyScreen';
import type { UserRoutes } from '../routes';
import { useStackOptions } from './header';
import { CheckVarnConnect } from './sharedScreens';

const { Navigator, Screen } = createStackNavigator<UserRoutes>();

const ResetPassword = lazyScreen(
  'ResetPassword',
  () => import('../../screens/user/ResetPassword/ResetPassword'),
);

export const MyAccountNavigator = lazyScreen(
  'MyAccount',
  () => import('../../screens/user/MyAccount/MyAccount'),
);
export const FavouritesStack = lazyScreen(
  'Favourites',
  () => import('../../screens/user/Favourites/Favourites'),
);
export const MyFavouritesNavigator = lazyScreen(
  'MyFavourites',
  () => import('../../screens/user/MyFavourites/MyFavourites'),
);

export function UserStack() {
  return (
    <Navigator screenOptions={useStackOptions()}>
      <Screen name="CheckMailVarnConnect" component={CheckVarnConnect} />
      <Screen name="ResetPassword" component={ResetPassword} />
    </Navigator>
  );
}

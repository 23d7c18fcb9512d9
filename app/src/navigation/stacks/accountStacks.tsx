import { createStackNavigator } from '@react-navigation/stack';
import { lazyScreen } from '../lazyScreen';
import type { UserRoutes } from '../../routes';
import { useStackOptions } from './header';
import { CheckVarnConnect } from './sharedScreens';

const { Navigator, Screen } = createStackNavigator<UserRoutes>();

const ResetPassword = lazyScreen('ResetPassword');

export const MyAccountNavigator = lazyScreen('MyAccount');
export const FavouritesStack = lazyScreen('Favourites');
export const MyFavouritesNavigator = lazyScreen('MyFavourites');

export function UserStack() {
  return (
    <Navigator screenOptions={useStackOptions()}>
      <Screen name="CheckMailVarnConnect" component={CheckVarnConnect} />
      <Screen name="ResetPassword" component={ResetPassword} />
    </Navigator>
  );
}

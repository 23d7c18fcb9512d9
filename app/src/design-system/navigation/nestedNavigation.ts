import {
  CommonActions,
  type NavigatorScreenParams,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import type { RootRoutes } from '../../navigation/routes';

/** A route's name with its parameters, which may be left out where the route needs none. */
export type Destination<Routes> = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [screen: Name, params?: Routes[Name]]
    : [screen: Name, params: Routes[Name]];
}[keyof Routes];

type NamedDestination<Routes> = {
  [Name in keyof Routes]: [screen: { name: Name; params?: Routes[Name] }, params?: Routes[Name]];
}[keyof Routes];

type RoutesBelow<Root extends keyof RootRoutes> =
  NonNullable<RootRoutes[Root]> extends NavigatorScreenParams<infer Routes extends ParamListBase>
    ? Routes
    : never;

export type NestedNavigation<Routes extends ParamListBase> = Omit<
  StackNavigationProp<Routes>,
  'navigate'
> & { navigate(...destination: Destination<Routes> | NamedDestination<Routes>): void };

function useNestedNavigation<Root extends keyof RootRoutes>(root: Root) {
  const navigation = useNavigation<StackNavigationProp<RoutesBelow<Root>>>();

  return useMemo(() => {
    const navigate = (screen: string | { name: string; params?: object }, given?: object) => {
      const { name, params = given } = typeof screen === 'string' ? { name: screen } : screen;
      // Without `pop`, on both levels, a page that is open below would be opened a second time.
      navigation.dispatch(
        CommonActions.navigate(root, { screen: name, params, pop: true }, { pop: true }),
      );
    };
    return { ...navigation, navigate } as NestedNavigation<RoutesBelow<Root>>;
  }, [navigation, root]);
}

export const useSalesNavigation = () => useNestedNavigation('Sales');
export const useAfterSalesNavigation = () => useNestedNavigation('AfterSales');
export const useUserNavigation = () => useNestedNavigation('User');
export const useFavouritesNavigation = () => useNestedNavigation('Favourites');
export const useMyFavouritesNavigation = () => useNestedNavigation('MyFavourites');
export const useRootTabNavigation = () => useNestedNavigation('RootTabs');
export const useMoreNavigation = () => useNestedNavigation('Mores');

import { CommonActions, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import { forgetOpeners } from '#app/design-system/accessibility/focus';
import type {
  AfterSalesRoutes,
  FavouritesRoutes,
  MoresRoutes,
  MyFavouritesRoutes,
  RootRoutes,
  RootTabsRoutes,
  SalesRoutes,
  UserRoutes,
} from '#app/routes';

/** A route's name with its parameters, which may be left out where the route needs none. */
export type Destination<Routes> = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [screen: Name, params?: Routes[Name]]
    : [screen: Name, params: Routes[Name]];
}[keyof Routes];

type NamedDestination<Routes> = {
  [Name in keyof Routes]: [screen: { name: Name; params?: Routes[Name] }, params?: Routes[Name]];
}[keyof Routes];

type NestedNavigation<Routes extends ParamListBase> = Omit<
  StackNavigationProp<Routes>,
  'navigate'
> & { navigate(...destination: Destination<Routes> | NamedDestination<Routes>): void };

function useNestedNavigation<Routes extends ParamListBase>(root: keyof RootRoutes) {
  const navigation = useNavigation<StackNavigationProp<Routes>>();

  return useMemo(() => {
    const navigate = (screen: string | { name: string; params?: object }, given?: object) => {
      const { name, params = given } = typeof screen === 'string' ? { name: screen } : screen;
      // The tab may be open below, but this is no way back to what was pressed there.
      if (root === 'RootTabs') forgetOpeners();
      // Without `pop`, on both levels, a page that is open below would be opened a second time.
      navigation.dispatch(
        CommonActions.navigate(root, { screen: name, params, pop: true }, { pop: true }),
      );
    };
    return { ...navigation, navigate } as NestedNavigation<Routes>;
  }, [navigation, root]);
}

export const useSalesNavigation = () => useNestedNavigation<SalesRoutes>('Sales');
export const useAfterSalesNavigation = () => useNestedNavigation<AfterSalesRoutes>('AfterSales');
export const useUserNavigation = () => useNestedNavigation<UserRoutes>('User');
export const useFavouritesNavigation = () => useNestedNavigation<FavouritesRoutes>('Favourites');
export const useMyFavouritesNavigation = () =>
  useNestedNavigation<MyFavouritesRoutes>('MyFavourites');
export const useRootTabNavigation = () => useNestedNavigation<RootTabsRoutes>('RootTabs');
export const useMoreNavigation = () => useNestedNavigation<MoresRoutes>('Mores');

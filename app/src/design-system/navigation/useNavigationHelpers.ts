import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { RootTabsRoutes } from '../../routes';

type Navigation = NavigationProp<ParamListBase>;

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation | undefined>();
  return parent ? rootOf(parent) : navigation;
}

function resetToTab(navigation: Navigation, screen: keyof RootTabsRoutes) {
  const root = rootOf(navigation);
  const routes = [{ name: 'RootTabs', params: { screen } }];
  // The stack keeps its key, or the browser's back button would bring the old funnel back.
  root.dispatch(CommonActions.reset({ ...root.getState(), index: 0, routes }));
}

export function useNavigationHelpers() {
  const navigation = useNavigation<Navigation>();

  return useMemo(
    () => ({
      resetToSales: () => resetToTab(navigation, 'SearchEngine'),
      resetToAfterSales: () => resetToTab(navigation, 'MyBookings'),
    }),
    [navigation],
  );
}

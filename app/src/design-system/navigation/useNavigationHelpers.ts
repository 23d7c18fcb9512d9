import {
  CommonActions,
  type NavigationContainerRef,
  NavigationContainerRefContext,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { use, useMemo } from 'react';
import type { ModalRoutes, RootRoutes, RootTabsRoutes, SalesRoutes } from '#app/routes';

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

/** Unlike going back, it closes nothing else, and still works once the caller's screen has gone. */
function closeModal(navigation: Navigation, name: keyof ModalRoutes) {
  const root = rootOf(navigation);
  const { key, routes } = root.getState();
  const modal = routes.find(route => route.name === name);
  if (modal) root.dispatch({ ...StackActions.pop(), source: modal.key, target: key });
}

/** Goes back to the trains of the outbound journey, and leaves open what lies over the sale. */
function returnToOutbound(container?: NavigationContainerRef<ParamListBase>) {
  const sales = container?.getRootState()?.routes.find(({ name }) => name === 'Sales')?.state;
  const params = { direction: 'outbound', trackingSubKey: 'outbound' };
  if (sales)
    container?.dispatch({ ...StackActions.popTo('SearchResults', params), target: sales.key });
}

type AnyState = NavigationState | PartialState<NavigationState>;

const hasRoute = (state: AnyState | undefined, name: string): boolean =>
  !!state?.routes.some(route => route.name === name || hasRoute(route.state, name));

export function useNavigationHelpers() {
  const navigation = useNavigation<Navigation>();
  const container = use(NavigationContainerRefContext);

  return useMemo(
    () => ({
      resetToSales: () => resetToTab(navigation, 'SearchEngine'),
      resetToAfterSales: () => resetToTab(navigation, 'MyBookings'),
      closeModal: (name: keyof ModalRoutes) => closeModal(navigation, name),
      returnToOutbound: () => returnToOutbound(container),
      /** Whether any stack holds the route, on top or covered. */
      isOpen: (name: keyof RootRoutes | keyof SalesRoutes) =>
        // A navigator's own state leaves out the stacks inside it.
        hasRoute(container?.getRootState(), name),
    }),
    [navigation, container],
  );
}

import {
  CommonActions,
  findFocusedRoute,
  getActionFromState,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootRoutes } from '#app/routes';
import { useAfterPayment } from '#app/navigation/afterPayment';
import { linkingConfig, pathOf } from './linkingConfig';

/** Opens the link that started the app, and each one that reaches it later. */
export function useLinks(navigation: NavigationContainerRef<RootRoutes>) {
  const store = useStore<CommonTypes.RootState>();
  const afterPayment = useAfterPayment(navigation);

  useEffect(() => {
    let callOffLast = () => {};

    function receive(link?: string) {
      if (!link) return;
      callOffLast();
      callOffLast = afterPayment(() => follow(link));
    }

    function follow(link: string) {
      const path = pathOf(link);
      const state = path && linkingConfig.getStateFromPath(path);
      if (!state || isOpenOffer(findFocusedRoute(state), navigation)) return;

      const action = actionOf(state, Store.User.selectors.isLoggedInSelector(store.getState()));
      // No link can bypass a forced update.
      if (action && navigation.getCurrentRoute()?.name !== 'UpdateScreen')
        navigation.dispatch(action);
    }

    void linkingConfig.getInitialURL().then(receive);
    return linkingConfig.subscribe(receive);
  }, [navigation, store, afterPayment]);
}

type LinkState = NonNullable<ReturnType<typeof linkingConfig.getStateFromPath>>;

function actionOf(state: LinkState, isLoggedIn: boolean) {
  const stack = state.routes.at(-1);
  const { name, params }: Partial<Route> = findFocusedRoute(state) ?? {};
  const openIn = (target: object) =>
    CommonActions.navigate(stack?.name ?? '', target, { pop: true });

  // Where a login would end.
  if (name === 'CheckMailVarnConnect' && isLoggedIn)
    return CommonActions.navigate('RootTabs', { screen: 'MyAccount' }, { pop: true });
  // Above the pages of a purchase, which goes on if the offer is worthless.
  if (name === 'VedereviroProposal') return openIn({ screen: name, params });
  // It loads another booking, which the pages already open in its stack must not show.
  if (name === 'Booking') return openIn({ state: { routes: [{ name, params }] } });
  return getActionFromState(state, linkingConfig.config);
}

type Route = { name: string; params?: { matching_id?: string } };

const matchOf = (route?: Route) =>
  route?.name === 'VedereviroProposal' ? route.params?.matching_id : undefined;

/** Opening an offer again would drop its booking, and the back end would not give the seats twice. */
function isOpenOffer(target: Route | undefined, navigation: NavigationContainerRef<RootRoutes>) {
  const match = matchOf(target);
  if (!match) return false;

  const sales = navigation.getRootState()?.routes.find(({ name }) => name === 'Sales');
  return !!sales?.state?.routes.some(route => matchOf(route) === match);
}

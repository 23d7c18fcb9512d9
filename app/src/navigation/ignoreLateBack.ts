import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * Extends a router, so that a route which has been closed can no longer go back. A second press on
 * a modal's button, or a late response, would otherwise close the page below as well.
 */
export function ignoreLateBack<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  // An unknown source belongs to a nested navigator, which passes on what it cannot handle.
  const ownKeys = new Set<string>();

  return {
    getStateForAction(state, action, options) {
      const openKeys = state.routes.map(({ key }) => key);
      for (const key of openKeys) ownKeys.add(key);

      const { type, source = '' } = action;
      const isLate = type === 'GO_BACK' && ownKeys.has(source) && !openKeys.includes(source);
      return isLate ? state : router.getStateForAction(state, action, options);
    },
  };
}

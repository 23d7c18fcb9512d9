import { getActionFromState, type NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RootRoutes } from '../../routes';
import { linkingConfig, pathOf } from './linkingConfig';

/** Opens the link that started the app, and each one that reaches it later. */
export function useLinks(navigation: NavigationContainerRef<RootRoutes>) {
  useEffect(() => {
    function follow(link?: string) {
      const path = link && pathOf(link);
      const state = path && linkingConfig.getStateFromPath(path);
      const action = state && getActionFromState(state, linkingConfig.config);
      // No link can bypass a forced update.
      if (action && navigation.getCurrentRoute()?.name !== 'UpdateScreen')
        navigation.dispatch(action);
    }

    void linkingConfig.getInitialURL().then(follow);
    return linkingConfig.subscribe(follow);
  }, [navigation]);
}

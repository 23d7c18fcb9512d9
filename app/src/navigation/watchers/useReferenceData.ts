import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { RootRoutes } from '#app/routes';

/** Loads the lists and contents of the app. The next page asks again for what could not be loaded. */
export function useReferenceData(navigation: NavigationContainerRefWithCurrent<RootRoutes>) {
  const dispatch = useDispatch();

  useEffect(() => {
    const load = () => void dispatch(Store.ReferenceData.actions.loadMissing());
    load();
    return navigation.addListener('state', load);
  }, [dispatch, navigation]);
}

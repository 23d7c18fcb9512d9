import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback, useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';

const { actions, selectors } = Store.User;

/** Reloads the account once, when the screen opens. Returns the function that does it again. */
export function useAccountReload() {
  const dispatch = useDispatch();
  const reload = useCallback(() => void dispatch(actions.getAccountData()), [dispatch]);
  useEffect(() => reload(), [reload]);
  return reload;
}

/** For a tab, which stays open: after a failure, tries again each time the tab comes to the front. */
export function useAccountUpToDate() {
  const reload = useAccountReload();
  const store = useStore<CommonTypes.RootState>();

  useFocusEffect(
    useCallback(() => {
      if (selectors.userStatusSelector(store.getState()) === 'error') reload();
    }, [store, reload]),
  );
}

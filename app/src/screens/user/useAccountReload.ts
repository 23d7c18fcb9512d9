import { Store } from '@zenta/core';
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';

/** Reloads the account once, when the screen opens. Returns the function that does it again. */
export function useAccountReload() {
  const dispatch = useDispatch();
  const reload = useCallback(() => void dispatch(Store.User.actions.getAccountData()), [dispatch]);
  useEffect(() => reload(), [reload]);
  return reload;
}

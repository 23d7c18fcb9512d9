import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

/** Reloads the account once, when the screen opens. */
export function useAccountReload() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(Store.User.actions.getAccountData()), [dispatch]);
}

import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

export function useStartLoads() {
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(Store.User.actions.refreshAccountDataWithCookiesOrLogout());
  }, [dispatch]);
}

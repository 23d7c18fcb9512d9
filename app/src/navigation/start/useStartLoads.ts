import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIntl } from '#app/intl';

export function useStartLoads() {
  const dispatch = useDispatch();
  const { currentLocale } = useIntl();

  useEffect(() => {
    dispatch(Store.Sale.actions.fetchAppCmsData(currentLocale));
  }, [dispatch, currentLocale]);

  useEffect(() => {
    dispatch(Store.User.actions.refreshAccountDataWithCookiesOrLogout());
  }, [dispatch]);
}

import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useEffectOnChange } from '#app/Hooks';
import { useIntl } from '#app/intl';

const { actions, selectors } = Store.Stations;

/** Loads the lists that the pickers need. The persisted ones are used meanwhile. */
export function useReferenceData() {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const { currentLocale } = useIntl();
  const areMissing = useSelector(
    (state: CommonTypes.RootState) =>
      selectors.statusSelector(state) === 'error' && selectors.stationsSelector(state).length === 0,
  );

  function reload() {
    dispatch(actions.fetchStations());
    dispatch(Store.StationsNotServed.actions.fetchStationsNotServed());
    dispatch(Store.DiscountCardTypes.actions.fetchDiscountCardTypes());
  }

  // The names of stations and cards come in the traveller's language.
  useEffectOnChange(currentLocale, reload);

  // The contents of the app load at the start, which may have been without a network.
  useFocusEffect(
    useCallback(() => {
      const status = Store.Sale.selectors.blocCmsStatusSelector(store.getState());
      if (status === 'error') store.dispatch(Store.Sale.actions.fetchAppCmsData(currentLocale));
    }, [store, currentLocale]),
  );

  return { areMissing, reload };
}

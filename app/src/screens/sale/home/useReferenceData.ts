import { type CommonTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/Hooks';
import { useIntl } from '#app/intl';

const { actions, selectors } = Store.Stations;

/** Loads the lists that the pickers need. The persisted ones are used meanwhile. */
export function useReferenceData() {
  const dispatch = useDispatch();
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
  useEffectOnChange(useIntl().currentLocale, reload);

  return { areMissing, reload };
}

import { Store } from '@zenta/core';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

const { actions, selectors } = Store.Stations;

/** Loads the lists that the pickers need. The persisted ones are used meanwhile. */
export function useReferenceData() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(selectors.statusSelector) === 'error';
  const hasStations = useSelector(selectors.stationsSelector).length > 0;

  const reload = useCallback(() => {
    dispatch(actions.fetchStations());
    dispatch(Store.StationsNotServed.actions.fetchStationsNotServed());
    dispatch(Store.DiscountCardTypes.actions.fetchDiscountCardTypes());
  }, [dispatch]);
  useEffect(reload, [reload]);

  return { areMissing: hasFailed && !hasStations, reload };
}

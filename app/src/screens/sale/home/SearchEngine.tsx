import { Store } from '@zenta/core';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '../../../components/failures/NetworkProblem';
import { NotBuiltYet } from '../../../components/NotBuiltYet';

const { actions, selectors } = Store.Stations;

export function SearchEngine() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(selectors.statusSelector) === 'error';
  const loadStations = useCallback(() => void dispatch(actions.fetchStations()), [dispatch]);
  useEffect(loadStations, [loadStations]);

  return hasFailed ? <NetworkProblem onRefresh={loadStations} /> : <NotBuiltYet />;
}

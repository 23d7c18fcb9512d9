/*
 * Gathers the traffic info actions and selectors in one object.
 */
import { fetchedTrafficInfoAction, fetchTrafficInfoAction } from './actions';
import * as selectors from './selectors';

export const TrafficInfo = {
  actions: { fetchTrafficInfoAction, fetchedTrafficInfoAction },
  selectors,
};

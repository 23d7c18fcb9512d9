import { withoutAccents } from '../../utils/text';
import { createSelector } from '../selectors';
import { stationsNotServed } from './slice';

export const getComparableStationName = (name: string) =>
  withoutAccents(name.toLowerCase()).replace(/[\s-]+/g, ' ');

export const { statusSelector, errorSelector } = stationsNotServed.selectors;

export const stationsNotServedSelector = createSelector(
  stationsNotServed.selectors.dataSelector,
  stations => stations.map(({ name }) => getComparableStationName(name)),
);

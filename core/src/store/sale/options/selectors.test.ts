import { aProduct } from '#core/booking/testing/records';
import { stateAfter } from '../testing/states';
import * as selectors from './state';
import { fetchedOptions } from './state';

const options = ['bike', 'flex'].map(optionName => aProduct({ optionName }));
const state = stateAfter(
  fetchedOptions('outbound', { options, seatmapAvailable: true, seatmapsAvailable: {} }),
);

it('lists the offer by rank for the form, and as it came for the back end', () => {
  expect(selectors.optionsSelector('outbound', 2)(state)).toMatchObject([
    { id: 'flex', childrenCount: 2 },
    { id: 'bike', childrenCount: 2 },
  ]);
  expect(selectors.productsSelector('outbound')(state)).toEqual(options);
});

it('offers nothing for a direction without a response', () => {
  expect(selectors.allOptionsSelector(state).inbound).toEqual([]);
  expect(selectors.seatmapAvailableSelector(state)).toEqual({ outbound: true, inbound: undefined });
  expect(selectors.segmentsSeatmapsAvailableSelector('inbound')(state)).toEqual({});
});

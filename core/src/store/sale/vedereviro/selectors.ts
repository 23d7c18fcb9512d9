import { getBookingRecap } from '../../../booking/cart/bookingRecap';
import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { stationsSelector } from '../../stations/selectors';
import { vedereviroSlice } from './slices';

export const vedereviroErrorMessageSelector = (state: RootState) => vedereviroSlice(state).error;

export const vedereviroIsLoadingSelector = (state: RootState) =>
  vedereviroSlice(state).status === 'loading';

export const vedereviroHasDeclineFailedSelector = (state: RootState) =>
  !!vedereviroSlice(state).hasDeclineFailed;

export const vedereviroAssignSellersDataSelector = (state: RootState) =>
  vedereviroSlice(state).data.assignSellers;

export const vedereviroMatchingIdSelector = (state: RootState) =>
  vedereviroSlice(state).data.matchingId;

export const vedereviroJourneySearchServiceSelector = (state: RootState) =>
  vedereviroSlice(state).data.journeySearchServices;

export const vedereviroBookingRecapSelector = createSelector(
  vedereviroJourneySearchServiceSelector,
  vedereviroAssignSellersDataSelector,
  stationsSelector,
  (service, assignment, stations) => {
    const offer = service?.packages?.[0];
    return service && offer && assignment && getBookingRecap(service, offer, assignment, stations);
  },
);

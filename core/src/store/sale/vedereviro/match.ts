import type { RootState } from '../../state';
import type { VedereviroMatch } from './actions';
import {
  vedereviroAssignSellersMatchingIdSelector,
  vedereviroSellerTokenSelector,
  vedereviroSlice,
} from './slices';

/** The request fields that tell the back end that a new booking uses resold seats. */
export function resaleMatchSelector(state: RootState): VedereviroMatch | undefined {
  const { matchingId } = vedereviroSlice(state).data;
  const token = vedereviroSellerTokenSelector(state);
  if (matchingId && token) return { matchingId, token };

  const directId = vedereviroAssignSellersMatchingIdSelector(state);
  return directId ? { matchingId: directId } : undefined;
}

/** The match for whose seats options are offered. */
export const optionsMatchingIdSelector = (state: RootState) =>
  (vedereviroSellerTokenSelector(state) && vedereviroSlice(state).data.assignSellers?.matchingId) ||
  vedereviroAssignSellersMatchingIdSelector(state);

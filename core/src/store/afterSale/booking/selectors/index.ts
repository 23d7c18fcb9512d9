import { cartSelectors } from './cart';
import { journeysSelectors } from './journeys';
import { recordSelectors } from './record';
import { rulesSelectors } from './rules';

/** What screens may read of the booking. */
export const bookingSelectors = {
  ...recordSelectors,
  ...rulesSelectors,
  ...journeysSelectors,
  ...cartSelectors,
};

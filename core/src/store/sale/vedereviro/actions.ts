import { createAction } from '@reduxjs/toolkit';
import type { JourneysQuery, Service, VedereviroAssignment, WantedSeats } from '../../../api/types';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';

/** One proposal of sellers to a buyer. A direct offer has no token. */
export interface VedereviroMatch {
  matchingId: string;
  token?: string;
}

export type VedereviroPreOrder = WantedSeats & { email: string };

/** The buyer's rank on the waiting list. */
export type WaitingSlot = { waitingSlot: number };

export const preOrder = createActionWithCallback<WaitingSlot>()(
  'sale/vedereviro/preOrder',
  asPayload<VedereviroPreOrder>,
);
/** Its failure is the text that the sign-up form shows, where there is one. */
export const preOrdered = createAction(
  'sale/vedereviro/preOrdered',
  (data?: WaitingSlot, failure?: { message?: string }) => ({ payload: data, error: failure }),
);

export const assignSellers = createActionWithCallback<VedereviroAssignment>()(
  'sale/vedereviro/assignSellers',
  asPayload<VedereviroMatch>,
);
export const assignedSellers = createAction(
  'sale/vedereviro/assignedSellers',
  (data?: VedereviroAssignment, sellerToken?: string, matchingId?: string, failure?: string) => ({
    payload: { data, sellerToken, matchingId },
    error: failure,
  }),
);

export const assignDirectSellers = createActionWithCallback<VedereviroAssignment>()(
  'sale/vedereviro/assignDirectSellers',
  asPayload<WantedSeats>,
);
export const assignedDirectSellers = createResultAction<VedereviroAssignment>(
  'sale/vedereviro/assignedDirectSellers',
);

export const declineMatching = createActionWithCallback<object>()(
  'sale/vedereviro/declineMatching',
  asPayload<VedereviroMatch>,
);
export const declinedMatching = createResultAction<boolean>('sale/vedereviro/declinedMatching');

export const fetchJourney = createActionWithCallback()(
  'vedereviro/journeySearch/fetch',
  ({ params }: { params: JourneysQuery }) => ({ payload: params }),
);
export const fetchedJourney = createResultAction<Service[]>('vedereviro/journeySearch/fetched');

export const resetVedereviro = createAction('sale/vedereviro/reset');

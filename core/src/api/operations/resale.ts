import { path } from '#core/api/address';
import type { SearchedPassenger } from '#core/api/bodies';
import type { BookedStation, Day, Token, VedereviroAssignment } from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

export interface WantedSeats {
  serviceName: string;
  departureStation: BookedStation;
  arrivalStation: BookedStation;
  passengers: SearchedPassenger[];
}

type Matching = { matchingId: string; token?: string };
export type SellerRegistrationEntry = {
  departureStationUic: string;
  arrivalStationUic: string;
  serviceName: string;
  serviceDate: Day;
};
export type Withdrawal = { outbound: boolean; inbound: boolean };
export type Registration = { registered: boolean };

export const resaleOperations = ({ post, send }: Requests) => ({
  saleVedereviroPreOrder: send<WantedSeats & { email: string }, { waitingSlot: number }>(
    '/Sale/vedereviro/preorder',
    shapes.asSent,
  ),
  saleVedereviroDeclineMatching: send<Matching, object>(
    '/Sale/vedereviro/declineMatching',
    shapes.asSent,
  ),
  vedereviroAssignSellers: send<Matching, VedereviroAssignment>(
    '/Sale/vedereviro/assignSellers',
    shapes.asSent,
  ),

  vedereviroAssignDirectSellers: (token: Token, language: string | undefined, body: WantedSeats) =>
    post<VedereviroAssignment>('/Sale/vedereviro/assignSellersDirect', {
      token,
      language,
      body,
      shape: shapes.asSent,
    }),

  sellersWaitingListRegistration: (
    token: Token,
    body: SellerRegistrationEntry[],
    bookingNumber: string,
    language?: string,
  ) =>
    post<Registration>(path`/AfterSale/${bookingNumber}/vedereviro/sell`, {
      token,
      language,
      body,
      shape: shapes.asSent,
    }),

  sellerCancelRegistrationApi: (
    token: Token,
    body: Withdrawal,
    bookingNumber: string,
    language?: string,
  ) =>
    post<Registration>(path`/AfterSale/${bookingNumber}/vedereviro/delete`, {
      token,
      language,
      body,
      shape: shapes.asSent,
    }),
});

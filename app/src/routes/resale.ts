/*
 * Declares the parameters of the modals through which seats are resold and bought. The buyer's
 * side mixes in `ResaleParams`, which several routes of the sale stack also use, so the funnel can
 * travel from one step to the next. The two modals that cancel a seller's registration carry
 * `TrackingParams` and the booking number instead.
 */
import type { AfterSaleTypes, APITypes, JourneySearchTypes } from '@zenta/core';
import type { TrackingParams } from './tracking';

/** How a buyer came to an offer: by the waiting list, or from the results. */
export type ResaleFunnel = 'resaleStandard' | 'resaleDirect';

/**
 * Optional, so a route built on it can also be opened without a known funnel.
 */
export type ResaleParams = { funnelType?: ResaleFunnel };

/** The full train on which a traveller wants seats. */
export type WantedJourney = ResaleParams & {
  service: APITypes.Service;
  passengers: JourneySearchTypes.Traveler[];
  direction: APITypes.Direction;
};

export type ResaleModals = {
  VedereviroInfosModal: { isVedeReviroDirect: boolean };
  RegistrationErrorModal: { type: 'buyer' | 'seller' };
  ConfirmSellerRegistrationModal: { trackingSubKey: APITypes.Direction | 'both' };
  SellerRegistrationFormModal: undefined;
  VedereviroBuyerRegistrationModal: WantedJourney;
  BuyerWaitingListRegistrationModal: ResaleParams & {
    waitingSlot: number;
    direction: APITypes.Direction;
    email: string;
  };
  /**
   * The key is `matchingId` here but `matching_id` on the `VedereviroProposal` route, so code that
   * hands the value from one to the other has to rename it.
   */
  RefusalPurchaseModal: ResaleParams & { matchingId?: string; token?: string };
  BuyerPaymentErrorModal: { onClose?: () => void } | undefined;
  ConfirmSellerExchangeModal: { handleContinue(): void };
  SellerCancelRegistrationModal: TrackingParams & {
    bookingNumber: string;
    data: AfterSaleTypes.Withdrawal;
  };
  SellerConfirmCancelRegistrationModal: TrackingParams & { bookingNumber: string };
  BuyerUnavailableResaleDirectModal: WantedJourney;
};

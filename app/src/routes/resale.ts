import type { AfterSaleTypes, APITypes, JourneySearchTypes } from '@zenta/core';
import type { TrackingParams } from './tracking';

/** The full train on which a traveller wants seats. */
type WantedJourney = TrackingParams & {
  service: APITypes.Service;
  passengers: JourneySearchTypes.Traveler[];
  direction: APITypes.Direction;
};

export type ResaleModals = {
  VedereviroInfosModal: { isVedeReviroDirect: boolean };
  RegistrationErrorModal: undefined;
  ConfirmSellerRegistrationModal: undefined;
  SellerRegistrationFormModal: undefined;
  VedereviroBuyerRegistrationModal: WantedJourney;
  BuyerWaitingListRegistrationModal: undefined;
  RefusalPurchaseModal: undefined;
  BuyerPaymentErrorModal: { onClose?: () => void } | undefined;
  ConfirmSellerExchangeModal: { handleContinue(): void };
  SellerCancelRegistrationModal: TrackingParams & {
    bookingNumber: string;
    data: AfterSaleTypes.Withdrawal;
  };
  SellerConfirmCancelRegistrationModal: undefined;
  BuyerUnavailableResaleDirectModal: WantedJourney;
};

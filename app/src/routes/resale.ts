export type ResaleModals = {
  VedereviroInfosModal: undefined;
  RegistrationErrorModal: undefined;
  ConfirmSellerRegistrationModal: undefined;
  SellerRegistrationFormModal: undefined;
  VedereviroBuyerRegistrationModal: undefined;
  BuyerWaitingListRegistrationModal: undefined;
  RefusalPurchaseModal: undefined;
  BuyerPaymentErrorModal: { onClose?: () => void } | undefined;
  ConfirmSellerExchangeModal: undefined;
  SellerCancelRegistrationModal: undefined;
  SellerConfirmCancelRegistrationModal: undefined;
  BuyerUnavailableResaleDirectModal: undefined;
};

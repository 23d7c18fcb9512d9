export type AfterSalesRoutes = {
  Booking: { bookingNumber?: string; encryptedData?: string; action?: string } | undefined;
  PreRefundDetails: { token?: string };
  Tickets: { isAfterSale: boolean };
  InternalError: { isAfterSale: boolean };
};

export type AfterSaleModals = {
  CancelAfterSaleModal: undefined;
  TicketExchangeModal: undefined;
  RecreditModal: undefined;
  PendingPaymentModal: undefined;
  FailedAddPassengerModal: undefined;
  TicketResent: undefined;
  AddPassengersModal: undefined;
  ChangeStationsModal: undefined;
  ConfirmStayOverrideModal: undefined;
  RefundByVoucherModal: undefined;
  FullServicesModal: undefined;
};

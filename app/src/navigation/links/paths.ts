/** What follows the language in a link, by the route that it opens. The native build reads it too. */
export const LINK_PATHS = {
  SearchEngine: 'orientation/deep-link',
  ResetPassword: 'user-account/deep-link/change-password',
  CheckMailVarnConnect: 'login',
  VedereviroProposal: 'sale/vedereviro/match',
  Booking: 'after-sale/deep-link/booking',
  PreRefundDetails: 'after-sale/deep-link/refund/details',
  Notification: 'more/deep-link/notification',
};

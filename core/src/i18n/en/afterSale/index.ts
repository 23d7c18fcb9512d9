import type { afterSale as french } from '#core/i18n/fr/afterSale';
import type { Translated } from '#core/i18n/translated';
import { addPassengers } from './addPassengers';
import { booking } from './booking';
import { retrieval } from './retrieval';

export const afterSale: Translated<typeof french> = {
  cancel: 'Cancel changes',
  options: {
    title: 'Exchange - Options',
    modificationTitle: 'Changes - Options',
    documentTitle: {
      exchange: 'Options for your exchange - ZENTA',
      modification: 'Change my options - ZENTA',
    },
  },
  packageSelection: {
    title: 'Exchange -',
    outboundTravel: 'Outbound fare',
    inboundTravel: 'Inbound fare',
    documentTitle: 'Choose your fare - ZENTA',
  },
  journeyResults: {
    title: 'Exchange -',
    outboundTitle: 'Exchange - Outbound journey',
    inboundTitle: 'Exchange - Inbound journey',
    modificationTitle: 'Changes - Journey',
    initialService: 'Your current train',
  },
  confirmation: {
    title: 'Exchange - Confirmation',
    modificationTitle: 'Changes - Confirmation',
    assistanceTitle: 'Assistance - Confirmation',
    detailsUnavailable:
      'We could not load the details of your trip. Check your connection, then refresh.',
    documentTitle: {
      exchange: 'Exchange confirmed - ZENTA',
      modification: 'Change confirmed - ZENTA',
      assistance: 'Assistance confirmed - ZENTA',
    },
  },
  updateContacts: {
    title: 'Exchange - Your details',
    modificationTitle: 'Changes - Your details',
    warning:
      'There may be a fee for changing a passenger. You will see it in your basket before you pay.',
  },
  payment: { title: 'Exchange - Payment', modificationTitle: 'Changes - Payment' },
  cartSummary: {
    title: 'Exchange - Basket',
    modificationTitle: 'Changes - Basket',
    documentTitle: {
      exchange: 'Basket for your exchange - ZENTA',
      modification: 'Basket for your change - ZENTA',
    },
  },
  assistanceSelection: {
    title: 'Station assistance',
    whoNeeds: 'Who needs assistance?',
    instructions: 'Go to the station help desk at least 30 minutes before departure.',
    acceptTerms: 'I agree to my details being passed on to Kovanta',
    cancelRequest: 'Cancel my request',
    contactInfo: 'Your contact details',
    whyContactInfo: 'We use them to get in touch and arrange your assistance.',
  },
  pendingPayment: {
    booking: 'Booking',
    confirm: 'Pay and confirm',
    description: 'Your change will only be confirmed once you have paid.',
    headerSubtitle: "All that's left is to pay",
    headerTitle: 'Payment due',
    documentTitle: {
      exchange: 'Exchange awaiting payment - ZENTA',
      modification: 'Change awaiting payment - ZENTA',
    },
  },
  vouchers: {
    title: 'Your vouchers',
    subtitle: 'Enter the code in your basket next time you book.',
    recredited: 'Refunded',
    used: 'Used',
    expired: 'Expired',
    available: 'Available',
    until: 'Expires on {{date}}',
    disabled: 'Deactivated',
    pending: 'Being processed',
    recreditButton: 'Get a refund',
    code: 'Code',
    goBack: 'Back to my booking',
    amountContent: 'Initial Value : %{amount}€',
    noVoucher: {
      label: 'No vouchers',
      description: 'There are no vouchers linked to this booking.',
    },
    voucherNumber: { desktop: 'Voucher number ', mobile: 'Voucher no. ' },
  },
  seatMap: {
    documentTitle: {
      exchange: 'Seats for your exchange - ZENTA',
      modification: 'Change seats - ZENTA',
    },
  },
  upgradePackage: {
    outbound: 'Upgrade outbound to ZENTA PLUS',
    inbound: 'Upgrade inbound to ZENTA PLUS',
    fullTrain: 'ZENTA PLUS is sold out on this train',
    documentTitle: {
      outboundTitle: 'Outbound upgrade - ZENTA',
      inboundTitle: 'Inbound upgrade - ZENTA',
    },
  },
  unavailableTicket: {
    title: 'Seat not available',
    sectionTitle: 'This seat is no longer available',
    description: [
      'The offer has expired, or another traveller took it first.',
      'You are still on the waiting list: we will email you if another seat comes up.',
    ],
    backToHome: 'Back to home',
  },
  booking,
  addPassengers,
  ...retrieval,
};

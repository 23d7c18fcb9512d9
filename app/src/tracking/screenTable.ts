/** What the analytics services call a screen. */
export type ScreenTrackingRow = {
  template?: string;
  funnel_type: string;
  screen_class: string;
  screen_name: string;
};

/** A row, or several of which the route's `trackingSubKey` names one: "outbound/classic". */
export type ScreenEntry = ScreenTrackingRow | { [subKey: string]: ScreenEntry };

const rowOf =
  (template: string, funnel_type = '') =>
  (screen_class: string, screen_name: string) => ({
    template,
    funnel_type,
    screen_class,
    screen_name,
  });

const account = rowOf('account');
const homepage = rowOf('homepage');
const bookingList = rowOf('booking_list');
const inbound = rowOf('inbound', 'sales');
const outbound = rowOf('outbound', 'sales');
const both = rowOf('both', 'sales');
const checkout = rowOf('checkout', 'sales');
const favourite = rowOf('favourite');
const other = rowOf('other');
const resaleStandard = rowOf('checkout', 'resaleStandard');
const resaleDirect = rowOf('checkout', 'resaleDirect');
const resaleSeller = rowOf('checkout', 'resaleSeller');

/** By route name. Reports depend on these exact texts, so do not fix their spelling. */
export const staticData: Record<string, ScreenEntry> = {
  Notifications: account('/notification', 'app - notification'),
  SearchEngine: homepage('/home', 'app - home'),
  Upcoming: bookingList('/my-next-booking', 'app - my next booking'),
  Past: bookingList('/my-booking-past', 'app - my booking past'),
  ForgottenBookingNumber: bookingList(
    '/my-booking-forgot-number',
    'app - my booking forgot number',
  ),
  ContactForm: inbound('/inbound-susbscriber', 'app - inbound subscribers'),
  SearchResults: {
    inbound: inbound('/inbound-results', 'app - inbound result'),
    outbound: outbound('/outbound-results', 'app - outbound result'),
  },
  PackageSelection: {
    inbound: inbound('/inbound-pack-choice', 'app - inbound pack choice'),
    outbound: outbound('/outbound-pack-choice', 'app - outbound pack choice'),
  },
  OptionsSelection: {
    inbound: inbound('/inbound-options', 'app - inbound options'),
    outbound: outbound('/outbound-options', 'app - outbound options'),
  },
  ChooseSeatModal: {
    inbound: inbound('/inbound-popin-seatmap', 'app - inbound popin seatmap'),
    outbound: outbound('/outbound-popin-seatmap', 'app - outbound popin seatmap'),
  },
  SuggestAddLuggageModal: {
    inbound: inbound('/inbound-popin-luggage-reminder', 'app - inbound popin luggage reminder'),
    outbound: outbound('/outbound-popin-luggage-reminder', 'app - outbound popin luggage reminder'),
    both: both('/both-popin-luggage-reminder', 'app - both popin luggage reminder'),
  },
  AddAdditionalOptions: {
    inbound: inbound('/inbound-luggage-selection', 'app - inbound luggage selection'),
    outbound: outbound('/outbound-luggage-selection', 'app - outbound luggage selection'),
  },
  Payment: checkout('/payment_method', 'app - payment method'),
  CartSummary: checkout('/basket', 'app - basket'),
  BookingConfirmation: checkout('/payment_success', 'app - payment success'),
  ConfirmUpdateUserInfoModal: account(
    '/my-account-informations-update-success',
    'app - my account informations update success',
  ),
  UpdateAccount: account('/my-account-informations', 'app - my account informations'),
  Features: account('/my-account-login', 'app - my account login'),
  Account: account('/my-account-profile', 'app - my account profile'),
  CreditCards: account('/my-credit-cards', 'app - my credit cards'),
  Trips: favourite('/favourites-travel', 'app - favourites travel'),
  Travelers: favourite('/favourites-traveller', 'app - favourites traveller'),
  More: other('/faq-hub', 'app - faq hub'),
  Vouchers: account('/my-vouchers', 'app - my voucher'),
  VedereviroBuyerRegistrationModal: resaleStandard(
    '/after-sales/subscribe-waiting-list',
    'app - after sales - subscribe waiting list',
  ),
  UnavailableTicket: resaleStandard(
    '/after-sales/no-ticket-waiting-list',
    'app - after sales - no ticket waiting list',
  ),
  BuyerWaitingListRegistrationModal: resaleStandard(
    '/after-sales/subscribe-waiting-list-confirmation',
    'app - after sales - subscribe waiting list confirmation',
  ),
  VedereviroProposal: resaleStandard(
    '/after-sales/ticket-available-after-check',
    'after sales - ticket available after check',
  ),
  BuyerUnavailableResaleDirectModal: resaleDirect(
    '/after-sales/ticket-unavailable-subscribe-waiting-list',
    'after sales - ticket unavailable but still on waiting list',
  ),
  SellerRegistrationFormModal: resaleSeller(
    '/after-sales/seller-free-ticket',
    'after sales - seller free ticket',
  ),
  ConfirmSellerRegistrationModal: {
    outbound: resaleSeller(
      '/after-sales/outbound/seller-success',
      'after sales - outbound - seller success',
    ),
    inbound: resaleSeller(
      '/after-sales/seller-free-ticket',
      'after sales - inbound - seller success',
    ),
    both: resaleSeller('/after-sales/seller-free-ticket', 'after sales - both - seller success'),
  },
  SellerCancelRegistrationModal: {
    outbound: resaleSeller(
      '/after-sales/outbound/seller-annulation',
      'after sales - outbound - seller annulation',
    ),
    inbound: resaleSeller(
      '/after-sales/inbound/seller-annulation',
      'after sales - inbound - seller annulation',
    ),
  },
  SellerConfirmCancelRegistrationModal: {
    outbound: resaleSeller(
      '/after-sales/outbound/seller-annulation-success',
      'after sales - outbound - seller annulation success',
    ),
    inbound: resaleSeller(
      '/after-sales/inbound/seller-annulation-success',
      'after sales - inbound - seller annulation success',
    ),
  },
  SalesOpeningRegistrationModal: {
    outbound: {
      highspeed: outbound('/outbound-popin-odv-high-speed', 'app - outbound popin odv high speed'),
      classic: outbound('/outbound-popin-odv-classic', 'app - outbound popin odv classic'),
    },
    inbound: {
      highspeed: inbound('/inbound-popin-odv-high-speed', 'app - inbound popin odv high speed'),
      classic: inbound('/inbound-popin-odv-classic', 'app - inbound popin odv classic'),
    },
  },
};

/** Tracking names of web pages, by the `titleKey` of their modal. */
export const webViewModal: Record<string, string> = { faq: 'faq_hub', cgv: 'legal_information' };

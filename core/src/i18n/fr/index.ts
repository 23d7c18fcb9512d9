import { actuHome } from './search/actuHome';
import { afterSale } from './afterSale';
import { browserTranslationIssue } from './shell/browserTranslationIssue';
import { cartHandler } from './checkout/cartHandler';
import { cartSummary } from './checkout/cartSummary';
import { common } from './common';
import { comparePrices } from './search/comparePrices';
import { compareServiceType } from './search/compareServiceType';
import { confirmation } from './checkout/confirmation';
import { contactForm } from './sale/contactForm';
import { countrySelection } from './more/countrySelection';
import { date } from './date';
import { events } from './checkout/events';
import { favourites } from './favourites';
import { form } from './form';
import { homepage } from './search/homepage';
import { journeyResults } from './search/journeyResults';
import { journeySearch } from './search/journeySearch';
import { language } from './more/language';
import { misc } from './misc';
import { moreTab } from './more/moreTab';
import { noResult } from './search/noResult';
import { notification } from './more/notification';
import { notificationsTab } from './more/notificationsTab';
import { number } from './number';
import { optionsSelection } from './sale/optionsSelection';
import { packageSelection } from './sale/packageSelection';
import { payment } from './checkout/payment';
import { pendingConfirmation } from './checkout/pendingConfirmation';
import { preRefundDetails } from './refunds/preRefundDetails';
import { refundDetails } from './refunds/refundDetails';
import { refundFailure } from './refunds/refundFailure';
import { refundSuccess } from './refunds/refundSuccess';
import { seatMap } from './sale/seatMap';
import { settings } from './more/settings';
import { splashScreen } from './shell/splashScreen';
import { tabs } from './shell/tabs';
import { tickets } from './checkout/tickets';
import { toasts } from './shell/toasts';
import { trafficInfo } from './more/trafficInfo';
import { updateApp } from './shell/updateApp';
import { user } from './user';
import { vedereviroProposal } from './sale/vedereviroProposal';
import { zentaland } from './search/zentaland';

// The table is kept whole. Do not remove a text because no screen reads it.
export const fr = {
  greeting: 'Bonjour',
  appName: 'ZENTA',
  appHome: 'ZENTA - Accueil',
  appTitle: 'Billets de train - ZENTA',
  goToMainContent: 'Aller au contenu principal',
  number,
  date,
  common,
  splashScreen,
  form,
  homepage,
  actuHome,
  journeySearch,
  comparePrices,
  journeyResults,
  optionsSelection,
  payment,
  confirmation,
  pendingConfirmation,
  tickets,
  misc,
  countrySelection,
  packageSelection,
  zentaland,
  compareServiceType,
  contactForm,
  cartHandler,
  cartSummary,
  vedereviroProposal,
  trafficInfo,
  afterSale,
  user,
  favourites,
  tabs,
  notificationsTab,
  moreTab,
  settings,
  language,
  notification,
  events,
  toasts,
  preRefundDetails,
  refundSuccess,
  refundFailure,
  refundDetails,
  seatMap,
  updateApp,
  noResult,
  browserTranslationIssue,
} as const;

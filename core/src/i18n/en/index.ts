import type { fr } from '../fr';
import type { Translated } from '../translated';
import { actuHome } from './actuHome';
import { afterSale } from './afterSale';
import { browserTranslationIssue } from './browserTranslationIssue';
import { cartHandler } from './cartHandler';
import { cartSummary } from './cartSummary';
import { common } from './common';
import { comparePrices } from './comparePrices';
import { compareServiceType } from './compareServiceType';
import { confirmation } from './confirmation';
import { contactForm } from './contactForm';
import { countrySelection } from './countrySelection';
import { date } from './date';
import { events } from './events';
import { favourites } from './favourites';
import { form } from './form';
import { homepage } from './homepage';
import { journeyResults } from './journeyResults';
import { journeySearch } from './journeySearch';
import { language } from './language';
import { misc } from './misc';
import { moreTab } from './moreTab';
import { noResult } from './noResult';
import { notification } from './notification';
import { notificationsTab } from './notificationsTab';
import { number } from './number';
import { optionsSelection } from './optionsSelection';
import { packageSelection } from './packageSelection';
import { payment } from './payment';
import { pendingConfirmation } from './pendingConfirmation';
import { preRefundDetails } from './preRefundDetails';
import { refundDetails } from './refundDetails';
import { refundFailure } from './refundFailure';
import { refundSuccess } from './refundSuccess';
import { seatMap } from './seatMap';
import { settings } from './settings';
import { splashScreen } from './splashScreen';
import { tabs } from './tabs';
import { tickets } from './tickets';
import { toasts } from './toasts';
import { trafficInfo } from './trafficInfo';
import { updateApp } from './updateApp';
import { user } from './user';
import { vedereviroProposal } from './vedereviroProposal';
import { zentaland } from './zentaland';

export const en: Translated<typeof fr> = {
  greeting: 'Hello',
  appName: 'ZENTA',
  appHome: 'ZENTA - Home',
  appTitle: 'Billets de train - ZENTA',
  goToMainContent: 'Go to main content',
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
};

// The facade: all that screens may dispatch and read.
export { bindActionCreators } from '@reduxjs/toolkit';
export { initStore } from './initStore';
export { erasePersisted, persistConfig } from './persistConfig';

export { AfterSale } from './afterSale';
export { APIAuth } from './APIAuth';
export {
  CheckVersion,
  DisabilityTypes,
  DiscountCardTypes,
  DisplayValues,
  FamilyCardInfo,
  PassengerTypes,
  ServicePackages,
  StaticContent,
} from './referenceData';
export { ReferenceData } from './referenceData/loader';
export { Errors } from './errors';
export { Sale } from './sale';
export { Stations } from './stations';
export { StationsNotServed } from './stationsNotServed';
export { User } from './user';
export { UserFlags } from './userFlags';
export { CheckCard } from './checkCard';
export { SearchHistory } from './searchHistory';
export { SavedInputs } from './savedInputs';
export { SavedBookings } from './savedBookings';
export { CheckMail } from './checkMail';
export { VarnConnect } from './varnConnect';
export { Locale } from './locale';
export { PkPasses } from './pkPasses';
export { Payment } from './payment';
export { Notification } from './notification';
export { NotificationInfo } from './notificationInfo';
export { TrafficInfo } from './trafficInfo';

// Each type lives beside its code. These are the names under which the app finds them.

// With values as well as types
export * as APITypes from '../api/types';
export * as JourneySearchTypes from '../booking/travelers';
export * as SaleTypes from '../store/sale/types';
export * as UserTypes from '../store/user/types';
export * as UtilsTypes from '../utils/isDefined';

// Types alone
export type * as AfterSaleTypes from '../store/afterSale/types';
export type * as AssetsTypes from '../assets/types';
export type * as BookingTypes from './booking';
export type * as CardTypes from '../store/checkCard';
export type * as CartDetailsTypes from '../booking/cart/types';
export type * as CheckMailTypes from '../store/checkMail';
export type * as CmsTypes from '../store/sale/blockCms';
export type * as CommonTypes from '../store/types';
export type * as ComparePricesTypes from '../utils/comparePrices';
export type * as DisplayValuesTypes from '../store/referenceData/displayRules';
export type * as FamilyCardInfoTypes from '../api/records/reference';
export type * as GeolocationTypes from '../store/stations/nearby';
export type * as i18nTypes from '../i18n';
export type * as ModalTypes from './modals';
export type * as OptionInformationsTypes from '../utils/optionInformations';
export type * as OptionTypes from '../booking/offeredOptions';
export type * as Passenger from '../booking/passengerInfo';
export type * as PaymentTypes from '../api/operations/payment';
export type * as PkPassesTypes from '../store/pkPasses';
export type * as SeatMapTypes from '../booking/seatMapParameters';
export type * as ThemeTypes from '../theme';
export type * as TrafficInfoTypes from '../store/trafficInfo';
export type * as ValidatorsTypes from '../validators/rule';
export type * as VarnConnect from '../store/varnConnect';

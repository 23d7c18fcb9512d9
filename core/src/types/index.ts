// Each type lives beside its code. These are the names under which the app finds them.

// With values as well as types
export * as APITypes from '#core/api/types';
export * as JourneySearchTypes from '#core/booking/travelers';
export * as SaleTypes from '#core/store/sale/types';
export * as UserTypes from '#core/store/user/types';
export * as UtilsTypes from '#core/utils/isDefined';

// Types alone
export type * as AfterSaleTypes from '#core/store/afterSale/types';
export type * as AssetsTypes from '#core/assets/types';
export type * as BookingTypes from './booking';
export type * as CardTypes from '#core/store/checkCard';
export type * as CartDetailsTypes from '#core/booking/cart/types';
export type * as CheckMailTypes from '#core/store/checkMail';
export type * as CmsTypes from '#core/store/blockCms';
export type * as CommonTypes from '#core/store/types';
export type * as ComparePricesTypes from '#core/booking/comparePrices';
export type * as DisplayValuesTypes from '#core/store/referenceData/displayRules';
export type * as FamilyCardInfoTypes from '#core/api/records/reference';
export type * as GeolocationTypes from '#core/store/stations/nearby';
export type * as i18nTypes from '#core/i18n';
export type * as ModalTypes from './modals';
export type * as OptionInformationsTypes from '#core/booking/optionInformations';
export type * as OptionTypes from '#core/booking/offeredOptions';
export type * as Passenger from '#core/booking/passengerInfo';
export type * as PaymentTypes from '#core/api/operations/payment';
export type * as PkPassesTypes from '#core/store/pkPasses';
export type * as SeatMapTypes from '#core/booking/seatMapParameters';
export type * as ThemeTypes from '#core/theme';
export type * as TrafficInfoTypes from '#core/store/trafficInfo';
export type * as ValidatorsTypes from '#core/validators/rule';
export type * as VarnConnect from '#core/store/varnConnect';

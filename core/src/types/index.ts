export type * as ComparePricesTypes from '../utils/comparePrices';
export * as APITypes from '../api/types';
export type * as CommonTypes from '../store/types';
export * as JourneySearchTypes from '../booking/travelers';
export type * as OptionTypes from '../booking/offeredOptions';
export type * as DisplayValuesTypes from '../store/referenceData/displayRules';
export type * as FamilyCardInfoTypes from '../api/records/reference';
export type * as GeolocationTypes from '../store/stations/nearby';
export type * as AssetsTypes from '../assets/types';

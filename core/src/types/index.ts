export type * as ComparePricesTypes from '../utils/comparePrices';
export * as APITypes from '../api/types';
export type * as CommonTypes from '../store/types';
export * as JourneySearchTypes from '../booking/travelers';
export type * as OptionTypes from '../booking/offeredOptions';

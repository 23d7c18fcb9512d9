export type * as ComparePricesTypes from '../utils/comparePrices';
export * as APITypes from '../api/types';
export type * as CommonTypes from '../store/types';

export type * as APITypes from '../api/records';
export type * as ComparePricesTypes from '../utils/comparePrices';

export type * as AfterSaleAuthTypes from './auth/actions';

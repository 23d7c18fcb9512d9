export { getApi } from './client';
export { failureOf, refusalOf } from './response';

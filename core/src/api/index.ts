export { getApi } from './client';
export { bookingFrom } from './shapes/booking';
export { failureOf, fateOf, refusalOf } from './response';

export { getApi } from './client';
export { bookingFrom } from './shapes/booking';
export { failureOf, refusalOf } from './response';

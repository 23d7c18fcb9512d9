export { getApi } from './client';
export { bookingFrom } from './shapes/booking';
export { failureOf, fateOfResponse, refusalOf } from './response';

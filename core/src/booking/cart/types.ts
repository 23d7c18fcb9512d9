export type * from './bookingRecap';
export type * from './cartInfos';
export type * from './cartRecap';
export type * from './passengerGroups';
export type * from './provisional';

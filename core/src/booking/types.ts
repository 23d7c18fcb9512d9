export type { BookingRecord, Customer, Direction, Segment, Travel } from '../api/records';
export type * from './bookedOptions';
export type * from './contactForm';
export type * from './discountCards';
export type * from './passengerInfo';
export type * from './seats';
export type * from './trains';

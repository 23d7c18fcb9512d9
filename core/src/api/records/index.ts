// What the back end sends, in the app's names. The stand-in builds its responses from the same
// types.
export type * from './account';
export type * from './basics';
export type * from './booking';
export type * from './options';
export type * from './payment';
export type * from './reference';
export type * from './resale';
export type * from './running';
export type * from './search';
export type * from './seatMap';
export type * from './stations';
export type * from './tickets';
export type * from './tokens';

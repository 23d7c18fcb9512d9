export type * as APITypes from '../api/records';

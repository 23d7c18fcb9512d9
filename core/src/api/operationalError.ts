import type { OperationalError } from './records';

/** Distinguishes an error record of the back end from a problem code such as "NETWORK_ERROR". */
export const isOperationalError = (value: unknown): value is OperationalError =>
  typeof value === 'object' &&
  value !== null &&
  'code' in value &&
  typeof value.code === 'number' &&
  'message' in value &&
  typeof value.message === 'string';

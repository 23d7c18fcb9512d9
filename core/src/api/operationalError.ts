import type { OperationalError } from './records';

/** Tells the back end's own refusal from a problem text such as "NETWORK_ERROR". */
export const isOperationalError = (value: unknown): value is OperationalError =>
  typeof value === 'object' &&
  value !== null &&
  'code' in value &&
  typeof value.code === 'number' &&
  'message' in value &&
  typeof value.message === 'string';

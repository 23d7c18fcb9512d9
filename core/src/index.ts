export * as Assets from './assets';
export { settings } from './settings';
export * from './types';

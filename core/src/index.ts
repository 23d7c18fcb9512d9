export { settings } from './settings';
export * from './types';

export * as Assets from './assets';
export { settings } from './settings';
export * from './types';
export * as Constants from './constants';
export * as Utils from './utils';
export * as TSUtils from './utils/assertNever';
export * as Theme from './theme';

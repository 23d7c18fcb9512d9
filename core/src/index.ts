import { bookingFrom, getApi } from './api';

export const API = { getApi, bookingFrom };
export * as Assets from './assets';
export * as Constants from './constants';
export { i18n } from './i18n';
export * as Store from './store';
export * as Theme from './theme';
export * as TSUtils from './utils/assertNever';
export * as Utils from './utils';
export * as Validators from './validators';
export * from './types';

export { settings } from './settings';
export { textsSideBySide } from './i18n/sideBySide';

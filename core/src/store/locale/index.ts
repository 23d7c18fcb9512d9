import * as actions from './actions';
import { chosenUserLocaleSelector, localeSelector } from './selectors';

export const Locale = { actions, selectors: { localeSelector, chosenUserLocaleSelector } };

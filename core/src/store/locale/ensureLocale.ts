import { select } from '../saga';
import { localeSelector } from './selectors';

export const ensureLocale = () => select(localeSelector);

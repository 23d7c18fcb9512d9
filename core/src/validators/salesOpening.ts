import { delayedValidators } from './delayedValidator';
import { restrictiveEmailValidator } from './email';
import { required } from './presence';
import type { Fields } from './rule';

export const schema: Fields = { email: required(restrictiveEmailValidator) };

export const registerSalesOpeningNotification = delayedValidators(schema);

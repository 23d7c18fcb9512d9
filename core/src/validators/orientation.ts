import { validatorOf } from './validate';

export const orientation = { validate: validatorOf({ affiliateCode: { type: 'text' } }) };

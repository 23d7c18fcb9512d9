import { ErrorKeys } from './errorKeys';
import { ticked } from './presence';
import type { Fields } from './rule';
import { validatorOf } from './validate';

export const schema: Fields = {
  acceptedCommercialInfos: { type: 'boolean' },
  acknowledged: ticked(ErrorKeys.CGV),
  refusedCommercialInfos: { type: 'boolean' },
};

export const terms = validatorOf(schema);

import type { OfferedOption } from '#core/booking/offeredOptions';
import { numberOrZero } from './conversions';
import { NO_KEY, type RecordRule } from './rule';
import { validatorOf } from './validate';

type Offer = readonly Pick<OfferedOption, 'id' | 'maxQuantity'>[];

export const options = (offer: Offer = []) =>
  validatorOf({ options: { type: 'list', required: NO_KEY, items: optionRule(offer) } });

const optionRule = (offer: Offer): RecordRule => ({
  type: 'record',
  fields: {
    id: { type: 'text', required: NO_KEY },
    quantity: {
      type: 'number',
      required: NO_KEY,
      checks: [[quantity => quantity >= 0, 'minOptions']],
    },
  },
  checks: [[({ id, quantity }) => numberOrZero(quantity) <= limitOf(id, offer), 'maxOptions']],
});

const limitOf = (id: unknown, offer: Offer) =>
  offer.find(option => option.id === id)?.maxQuantity ?? Infinity;

import type { OfferedProduct, Option, ProductSearchResponse } from '#core/api/records';
import {
  amount,
  count,
  listOf,
  optional,
  optionalRecord,
  orNull,
  plainRecord,
  record,
  text,
} from './shape';

export const option = record<Option>({
  optionName: text,
  productCode: text,
  name: text,
  shortname: text,
  quantity: count,
  price: amount,
  addedProvisionalCount: amount,
});
export const options = listOf(option);

const product = record<OfferedProduct>({
  optionName: text,
  productCode: text,
  name: text,
  shortname: text,
  description: text,
  quantity: count,
  minQuantity: count,
  overrideMinQuantity: amount,
  price: amount,
});

export const offeredOptions = optional(
  record<ProductSearchResponse>({
    options: listOf(product),
    optionUpgrade: orNull(optionalRecord(product)),
    seatmapsAvailable: plainRecord({}),
  }),
);

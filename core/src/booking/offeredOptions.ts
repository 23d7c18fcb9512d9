import type { OfferedProduct } from '#core/api/records';
import { roundPrice } from '#core/utils/price';
import { OptionIds, type SelectedOption } from './bookedOptions';

/** An offered product, as the option forms show it. */
export interface OfferedOption {
  description?: string;
  id: string;
  maxQuantity: number;
  minQuantity: number;
  name: string;
  price?: number;
  overrideMinQuantity?: number;
  childrenCount?: number;
}

/** After the sale a booked option can stand in for a product that is no longer offered. */
type Offerable = Pick<OfferedProduct, 'optionName' | 'name' | 'quantity' | 'price'> &
  Partial<OfferedProduct>;

export const parseOption = (product: Offerable, childrenCount?: number): OfferedOption => ({
  description: product.description,
  id: product.optionName,
  maxQuantity: product.quantity,
  minQuantity: product.minQuantity ?? 0,
  name: product.name,
  price: roundPrice(product.price),
  ...(childrenCount ? { childrenCount } : {}),
});

export const parseAfterSaleOption = (
  product: Offerable,
  childrenCount?: number,
): OfferedOption => ({
  ...parseOption(product, childrenCount),
  overrideMinQuantity: product.overrideMinQuantity,
});

const LISTING_RANKS: Partial<Record<string, number>> = {
  flex: 5,
  [OptionIds.BAG]: 4,
  [OptionIds.STROLLER]: 3,
  [OptionIds.BIKE]: 2,
  [OptionIds.BIKE_HOOK]: 1,
};

export const sortCbOptions = (first: OfferedOption, second: OfferedOption) =>
  (LISTING_RANKS[second.id] ?? 0) - (LISTING_RANKS[first.id] ?? 0);

export const quantitiesById = (selected: readonly SelectedOption[] = []) =>
  new Map(selected.map(({ id, quantity }) => [id, quantity]));

/**
 * The products to send for what the form holds. In the sale a negative quantity removes an option;
 * after it, a quantity of 0 brings an option back to none.
 */
export function prepareOptionsForBookingUpdate(
  products: readonly OfferedProduct[],
  selected: readonly SelectedOption[],
  isAfterSale = false,
): OfferedProduct[] {
  const quantities = quantitiesById(selected);

  return products.flatMap(product => {
    const quantity = quantities.get(product.optionName);
    if (quantity === undefined) return [];
    return (isAfterSale ? quantity >= 0 : quantity) ? [{ ...product, quantity }] : [];
  });
}

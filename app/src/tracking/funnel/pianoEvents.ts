import type { TrackableItem } from './items';
import { calculateProductPriceTaxIncluded } from './prices';

export const CURRENCY = 'EUR';

export type PianoFunnelEvent = { pianoEventType: string } & Record<string, unknown>;

export type Item = Partial<TrackableItem>;

export const productFields = (item: Item, unitPrice = item.price) => ({
  product: item.itemName,
  product_id: item.itemId,
  product_brand: item.itemBrand,
  product_category1: item.itemCategory,
  product_category2: item.itemCategory2,
  product_variant: item.itemVariant,
  product_pricetaxincluded: unitPrice,
  product_quantity: item.quantity,
  product_list_name: item.itemListName,
  // Reports expect the item's own id here, not that of its list.
  product_list_id: item.itemId,
  product_promocode: item.coupon,
});

export const cartFields = (cartId?: string, amount?: number | null, currency = CURRENCY) => ({
  cart_id: cartId,
  cart_turnovertaxincluded: amount,
  cart_currency: currency,
});

export const ticketUnitPrice = ({ ticketsPrice, quantity }: Item) =>
  calculateProductPriceTaxIncluded({ price: ticketsPrice, quantity });

import type { CartDetailsTypes } from '@zenta/core';

export type CartContents = {
  outbound?: CartDetailsTypes.CartInfos;
  inbound?: CartDetailsTypes.CartInfos;
  isAfterSale?: boolean;
  shouldHideTotal?: boolean;
  /** Shown in place of the sum of the directions. 0 is a valid amount. */
  totalOverride?: number | null;
  /** What vouchers have taken off that total. */
  vouchers?: number;
  /** Leaves out what each direction still costs after a change. */
  noLeftToPay?: boolean;
};

export function cartHandlerModel(contents: CartContents) {
  const { outbound, inbound, isAfterSale, shouldHideTotal, totalOverride, noLeftToPay } = contents;
  const carts = [outbound, inbound].filter(cart => !!cart);
  const unpaid = carts.filter(cart => cart.priceToBePaid);

  const directions = inbound ? (outbound ? 'both' : 'inbound') : 'outbound';
  const total = {
    kind: isAfterSale ? 'generic' : directions,
    price: totalOverride ?? carts.reduce((sum, cart) => sum + cart.totalPrice, 0),
  } as const;
  const hasAmounts = isAfterSale && !shouldHideTotal && unpaid.length > 0;

  return {
    total: shouldHideTotal ? undefined : total,
    details: carts.filter(cart => cart.state !== 'Cancelled'),
    amountsToPay: hasAmounts ? (noLeftToPay ? [] : unpaid) : undefined,
  };
}

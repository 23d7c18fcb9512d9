import type { APITypes } from '@zenta/core';
import {
  toTrackingLabel,
  type TrackableItem,
  type TrackableService,
  transformServiceToTrackableItem,
} from './items';

type Direction = APITypes.Direction;

export const resultList = (direction: Direction) => ({
  itemListId: `search-${direction}-result`,
  itemListName: `search ${direction} result`,
});

export const optionList = (direction: Direction) => ({
  itemListId: `${direction}-options`,
  itemListName: `${direction} options`,
});

/** One direction's journey, and the name of the package chosen on it. */
export type Choice = { direction: Direction; service: TrackableService; packageName?: string };

export type TrackableOption = {
  id?: string;
  optionName?: string;
  price?: number;
  quantity: number;
};

export const ticketItem = (
  { direction, service, packageName }: Choice,
  fields?: Partial<Pick<TrackableItem, 'quantity' | 'ticketsPrice' | 'itemCategory'>>,
) =>
  transformServiceToTrackableItem({
    service,
    direction,
    itemCategory: 'ticket',
    itemBrand: toTrackingLabel(packageName),
    ...resultList(direction),
    ...fields,
  });

export const optionItem = (
  { direction, service, packageName }: Choice,
  { id, optionName, price, quantity }: TrackableOption,
) =>
  transformServiceToTrackableItem({
    service: { ...service, optionName: id ?? optionName, price },
    direction,
    itemCategory: 'option',
    itemBrand: toTrackingLabel(packageName),
    quantity,
    ...optionList(direction),
  });

export type TrackableVoucher = APITypes.BookingRecord['vouchers'][number];

/** Whoever knows the code of any other voucher can spend it, so only those of discounts are sent. */
export const couponOf = (vouchers: readonly TrackableVoucher[]) =>
  vouchers
    .filter(({ type }) => type === 'DISCOUNT')
    .map(({ code }) => code)
    .join('|');

/** Drops the missing items. Vouchers apply to tickets only. */
export function cartOf(
  items: (TrackableItem | undefined)[],
  vouchers: readonly TrackableVoucher[],
) {
  const coupon = couponOf(vouchers);
  return items
    .filter(item => !!item)
    .map(item => (item.itemCategory === 'ticket' && coupon ? { ...item, coupon } : item));
}

import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useReading } from '#app/tracking/useReading';
import { cartOf, optionItem, ticketItem } from './lists';

const { selectors } = Store.AfterSale;

/** The ticket, the added options and the fee of one direction. */
function itemsOf(state: CommonTypes.RootState, direction: APITypes.Direction) {
  const service = selectors.getAfterSaleServiceFromFirstSegmentBooking(direction)(state);
  if (!service) return [];

  const packageName = selectors.bookingPackageInfoSelector(direction)(state).name;
  const choice = { direction, service, packageName };
  const ticketsPrice = selectors.ticketsPriceSelector(direction)(state);
  const price = selectors.bookingSelector(state)?.[direction]?.aftersaleFee;
  const fee = { ...choice, service: { ...service, optionName: 'update', price } };

  return [
    ticketItem(choice, { ticketsPrice }),
    ...selectors
      .addedBookingOptionsSelector(state)
      [direction].map(option => optionItem(choice, option)),
    ticketItem(fee, { itemCategory: 'update', ticketsPrice }),
  ];
}

export const useAfterSaleSelectedDataSelector = () =>
  useReading(state =>
    cartOf(
      [...itemsOf(state, 'outbound'), ...itemsOf(state, 'inbound')],
      selectors.bookingVouchersSelector(state),
    ),
  ) ?? [];

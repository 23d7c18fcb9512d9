import { type APITypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { cartOf, optionItem, ticketItem } from './lists';

const { selectors } = Store.AfterSale;

type OfDirection = { direction: APITypes.Direction };

function useChoice(direction: APITypes.Direction) {
  const service = useSelector(selectors.getAfterSaleServiceFromFirstSegmentBooking(direction));
  const packageName = useSelector(selectors.bookingPackageInfoSelector(direction)).name;
  return service ? { direction, service, packageName } : undefined;
}

export function useAfterSaleSelectedTicketByDirection({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const ticketsPrice = useSelector(selectors.ticketsPriceSelector(direction));
  return choice && ticketItem(choice, { ticketsPrice });
}

export function useAfterSaleSelectedOptionsByDirection({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const added = useSelector(selectors.addedBookingOptionsSelector)[direction];
  return choice ? added.map(option => optionItem(choice, option)) : [];
}

export function useAfterSaleFeesByDirection({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const ticketsPrice = useSelector(selectors.ticketsPriceSelector(direction));
  const price = useSelector(selectors.bookingSelector)?.[direction]?.aftersaleFee;
  if (!choice) return undefined;

  const service = { ...choice.service, optionName: 'update', price };
  return ticketItem({ ...choice, service }, { itemCategory: 'update', ticketsPrice });
}

function useItemsOf(direction: APITypes.Direction) {
  return [
    useAfterSaleSelectedTicketByDirection({ direction }),
    ...useAfterSaleSelectedOptionsByDirection({ direction }),
    useAfterSaleFeesByDirection({ direction }),
  ];
}

export function useAfterSaleSelectedDataSelector() {
  const vouchers = useSelector(selectors.bookingVouchersSelector);
  return cartOf([...useItemsOf('outbound'), ...useItemsOf('inbound')], vouchers);
}

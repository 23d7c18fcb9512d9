import { type APITypes, Store } from '@zenta/core';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { cartOf, optionItem, ticketItem } from './lists';

const { selectors } = Store.Sale;

type OfDirection = { direction: APITypes.Direction };

function useChoice(direction: APITypes.Direction) {
  const service = useSelector(selectors.serviceSelector(direction));
  const packageName = useSelector(selectors.selectedPackageSelector(direction))?.name;
  return service && { direction, service, packageName };
}

export function useResultTravelDataSelector({ direction }: OfDirection) {
  const services = useSelector(selectors.journeySearchServicesByDirectionSelector(direction));
  return useMemo(
    () => services.filter(({ full }) => !full).map(service => ticketItem({ direction, service })),
    [services, direction],
  );
}

export function useOptionsDataSelector({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const options = useSelector(selectors.optionsSelector(direction));
  return choice ? options.map(option => optionItem(choice, { ...option, quantity: 1 })) : [];
}

export function useSelectedTicketByDirection({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const offer = useSelector(selectors.selectedPackageSelector(direction));
  return (
    choice && ticketItem(choice, { quantity: offer?.passengers.length, ticketsPrice: offer?.price })
  );
}

export function useSelectedOptionsByDirection({ direction }: OfDirection) {
  const choice = useChoice(direction);
  const cart = useSelector(selectors.cartInfosSelector(direction));
  return choice && cart ? cart.options.map(option => optionItem(choice, option)) : [];
}

function useItemsOf(direction: APITypes.Direction) {
  return [
    useSelectedTicketByDirection({ direction }),
    ...useSelectedOptionsByDirection({ direction }),
  ];
}

export function useSelectedDataSelector() {
  const vouchers = useSelector(selectors.bookingVouchersSelector);
  return cartOf([...useItemsOf('outbound'), ...useItemsOf('inbound')], vouchers);
}

import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useReading } from '#app/tracking/useReading';
import { cartOf, optionItem, ticketItem } from './lists';

const { selectors } = Store.Sale;

type Direction = APITypes.Direction;
type RootState = CommonTypes.RootState;
type OfDirection = { direction: Direction };

function choiceOf(state: RootState, direction: Direction) {
  const service = selectors.serviceSelector(direction)(state);
  const offer = selectors.selectedPackageSelector(direction)(state);
  return service && { direction, service, offer, packageName: offer?.name };
}

function ticketOf(state: RootState, direction: Direction) {
  const choice = choiceOf(state, direction);
  const { passengers, price: ticketsPrice } = choice?.offer ?? {};
  return choice && ticketItem(choice, { quantity: passengers?.length, ticketsPrice });
}

function optionsOf(state: RootState, direction: Direction) {
  const choice = choiceOf(state, direction);
  const cart = selectors.cartInfosSelector(direction)(state);
  return choice && cart ? cart.options.map(option => optionItem(choice, option)) : [];
}

export const useResultTravelDataSelector = ({ direction }: OfDirection) =>
  useReading(state =>
    selectors
      .journeySearchServicesByDirectionSelector(direction)(state)
      .filter(({ full }) => !full)
      .map(service => ticketItem({ direction, service })),
  ) ?? [];

export const useOptionsDataSelector = ({ direction }: OfDirection) =>
  useReading(state => {
    const choice = choiceOf(state, direction);
    const options = selectors.optionsSelector(direction)(state);
    return choice && options.map(option => optionItem(choice, { ...option, quantity: 1 }));
  }) ?? [];

export const useSelectedTicketByDirection = ({ direction }: OfDirection) =>
  useReading(state => ticketOf(state, direction));

export const useSelectedDataSelector = () =>
  useReading(state => {
    const items = (['outbound', 'inbound'] as const).flatMap(direction => [
      ticketOf(state, direction),
      ...optionsOf(state, direction),
    ]);
    return cartOf(items, selectors.bookingVouchersSelector(state));
  }) ?? [];

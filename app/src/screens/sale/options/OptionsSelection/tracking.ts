import { type APITypes, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  type OfferedOption,
  quantityOf,
  type SelectedOption,
} from '#app/components/options/optionsForm';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { trackOptionsConfirmed } from '#app/tracking/push/tripEvents';

type Direction = APITypes.Direction;

const { selectors } = Store.Sale;

const FUNNELS = {
  outbound: 'saleOptionOutboundTravel',
  inbound: 'saleOptionInboundTravel',
} as const;

/** Reports each offer once. What the store holds before this screen's request is an older one. */
export function useOfferTracking(
  direction: Direction,
  offer: readonly OfferedOption[],
  isLoading: boolean,
) {
  const track = useEcommerceTracker();
  const wasAsked = useRef(false);
  const shownOffer = isLoading || offer.length === 0 ? undefined : JSON.stringify(offer);

  const report = useEffectEvent(() => {
    track(FUNNELS[direction], 'viewTicket');
    track(FUNNELS[direction], 'list');
  });

  useEffect(() => {
    if (isLoading) wasAsked.current = true;
    else if (shownOffer && wasAsked.current) report();
  }, [isLoading, shownOffer]);
}

export function useSubmitTracking(direction: Direction) {
  const track = useEcommerceTracker();
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const offer = useSelector(selectors.optionsSelector(direction));

  return (chosen: readonly SelectedOption[]) => {
    const addedOptions = offer
      .map(({ id, price }) => ({ id, price, quantity: quantityOf(chosen, id) }))
      .filter(({ quantity }) => quantity > 0);

    track(FUNNELS[direction], 'addTicket');
    if (addedOptions.length > 0) {
      track(FUNNELS[direction], 'viewOptions', { addedOptions });
      track(FUNNELS[direction], 'add', { addedOptions });
    }
    if (cart) trackOptionsConfirmed(cart);
  };
}

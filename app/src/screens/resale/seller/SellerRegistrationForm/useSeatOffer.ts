import { type AfterSaleTypes, type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRequest } from '#app/components/requests/useRequest';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { useSellerRequest } from '../useSellerRequest';

const { actions, selectors } = Store.AfterSale;

type Direction = APITypes.Direction;

const ROUTE = 'SellerRegistrationFormModal';

/** Which journeys the seller gives up, and the sending of that offer. */
export function useSeatOffer() {
  const request = useRequest();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const { isSending, hasSucceeded } = useSellerRequest();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const booking = useSelector(selectors.bookingSelector);
  const choices = useChoices();
  const chosen = choices.filter(({ checked }) => checked).map(({ direction }) => direction);

  async function send() {
    const [first, second] = chosen;
    if (!bookingNumber || !first) return;

    const data = chosen.map(direction => entryOf(booking?.[direction]));
    const result = await request(done => actions.sellerSignUp({ data, bookingNumber }, done));
    closeModal(ROUTE);
    if (!hasSucceeded(result)) return modals.navigate('RegistrationErrorModal', { type: 'seller' });
    modals.navigate('ConfirmSellerRegistrationModal', { trackingSubKey: second ? 'both' : first });
  }

  function withdraw(direction: Direction) {
    if (!bookingNumber) return;
    closeModal(ROUTE);
    modals.navigate('SellerCancelRegistrationModal', {
      bookingNumber,
      data: { outbound: direction === 'outbound', inbound: direction === 'inbound' },
      trackingSubKey: direction,
    });
  }

  return { choices, canSend: chosen.length > 0, isSending, send, withdraw };
}

export type Choice = ReturnType<typeof useChoices>[number];

function useChoices() {
  const rules = useSelector(selectors.bookingRulesSelector);
  const statuses = useSelector(selectors.sellerRegistrationStatusSelector);
  const inbound = useSelector(selectors.getAfterSaleServiceFromFirstSegmentBooking('inbound'));
  const [ticks, setTicks] = useState({ outbound: false, inbound: false });

  const isAllowed = { outbound: rules.canVedereviroOutbound, inbound: rules.canVedereviroInbound };
  const directions: Direction[] = inbound ? ['outbound', 'inbound'] : ['outbound'];

  return directions.map(direction => {
    const status = statuses?.[direction];
    const disabled = !isAllowed[direction] || !!status;
    return {
      direction,
      status,
      disabled,
      // The booking is reloaded while the form opens, and may then forbid what was ticked.
      checked: ticks[direction] && !disabled,
      onCheck: (isTicked: boolean) => setTicks(others => ({ ...others, [direction]: isTicked })),
    };
  });
}

const entryOf = (travel?: APITypes.Travel | null): AfterSaleTypes.SellerRegistrationEntry => ({
  arrivalStationUic: travel?.arrivalStation.UICStationCode ?? '',
  serviceName: travel?.segments[0]?.serviceName ?? '',
  serviceDate: travel?.serviceDate ?? '',
  departureStationUic: travel?.departureStation.UICStationCode ?? '',
});

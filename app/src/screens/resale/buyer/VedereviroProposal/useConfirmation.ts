import { Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { getAppVersionInfo } from '#app/components/packages/getAppVersionInfo';
import { areSeatsGone } from '#app/components/resale/areSeatsGone';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';
import { useOfferExit } from '../useOfferExit';
import type { Match, Offer } from './useOffer';

const { actions, selectors } = Store.Sale;

const direction = 'outbound';

/** Books the offered seats, and goes on into the ordinary sale. */
export function useConfirmation({ funnelType }: Match) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const exit = useOfferExit(funnelType);
  const request = useRequest();
  const passengers = useSelector(selectors.journeySearchParamsSelector)?.passengers ?? [];
  const holdsBooking = !!useSelector(selectors.bookingNumberSelector);
  const wasConfirmed = useRef(false);
  const [isConfirming, setConfirming] = useState(false);

  const openOptions = () =>
    sales.navigate('OptionsSelection', { direction, trackingSubKey: direction, funnelType });

  // The back end's hold can end before the proposal's timer, which every modal restarts.
  function showLoss(service: Offer['service']) {
    // The results would report the failed booking a second time.
    dispatch(actions.resetBooking());
    dispatch(actions.resetVedereviro());
    if (funnelType !== 'resaleDirect') return sales.navigate('UnavailableTicket', { funnelType });

    exit();
    modals.navigate('BuyerUnavailableResaleDirectModal', {
      service,
      passengers,
      direction,
      funnelType,
    });
  }

  async function confirm({ service, firstPackage }: Offer) {
    // The buyer has come back from the options, and the same seats cannot be booked twice.
    if (wasConfirmed.current && holdsBooking) return openOptions();

    setConfirming(true);
    dispatch(actions.selectService(direction, service));
    const result = await request(onComplete =>
      actions.selectPackage(direction, firstPackage, getAppVersionInfo(), onComplete),
    );

    setConfirming(false);
    wasConfirmed.current = !hasFailed(result);
    if (wasConfirmed.current) return openOptions();
    if (areSeatsGone(result)) return showLoss(service);
    modals.navigate('ErrorModal', { cause: causeOf(result) });
  }

  return { confirm, isConfirming };
}

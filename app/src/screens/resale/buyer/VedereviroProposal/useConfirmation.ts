import { Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed, resultOf } from '../../../../components/failures/requestResult';
import { getAppVersionInfo } from '../../../../components/packages/getAppVersionInfo';
import { useIsMounted } from '../../../../design-system/hooks/useIsMounted';
import { useModalNavigation, useSalesNavigation } from '../../../../Hooks';
import type { Match, Offer } from './useOffer';

const { actions, selectors } = Store.Sale;

const direction = 'outbound';

/** Books the offered seats, and goes on into the ordinary sale. */
export function useConfirmation({ funnelType }: Match) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const holdsBooking = !!useSelector(selectors.bookingNumberSelector);
  const wasConfirmed = useRef(false);
  const [isConfirming, setConfirming] = useState(false);

  const openOptions = () =>
    sales.navigate('OptionsSelection', { direction, trackingSubKey: direction, funnelType });

  async function confirm({ service, firstPackage }: Offer) {
    // The buyer has come back from the options, and the same seats cannot be booked twice.
    if (wasConfirmed.current && holdsBooking) return openOptions();

    setConfirming(true);
    dispatch(actions.selectService(direction, service));
    const result = await resultOf<void>(onComplete =>
      dispatch(actions.selectPackage(direction, firstPackage, getAppVersionInfo(), onComplete)),
    );
    if (!isMounted()) return;

    setConfirming(false);
    wasConfirmed.current = !hasFailed(result);
    if (wasConfirmed.current) openOptions();
    else modals.navigate('ErrorModal');
  }

  return { confirm, isConfirming };
}

import { useIsFocused } from '@react-navigation/native';
import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { failureModalOf, isCartChanged } from '#app/components/payment/paymentResult';
import { useAfterSalesNavigation, useModalNavigation, useUntilInFront } from '#app/Hooks';
import type { AfterSalesRoutes } from '#app/routes';

const { actions, selectors } = Store.AfterSale;

/** The choice of a package books the new train, as a change that is still to be confirmed. */
export function useRebooking(params: AfterSalesRoutes['PackageSelection']) {
  const { direction, isExchangeTunnel = false } = params;
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const isOpenday = useSelector(selectors.isBookingOpendaySelector);
  const { isLoading, showLoader } = useLoader();

  function goOn(selectedPackageInfos: APITypes.Package) {
    if (isOpenday) return afterSales.navigate('ContactForm', { isExchangeTunnel });

    dispatch(actions.fetchOptions(direction));
    afterSales.navigate('OptionsSelection', {
      funnelType: 'afterSales',
      trackingSubKey: direction,
      direction,
      isExchangeTunnel,
      selectedPackageInfos,
    });
  }

  const giveUp = (result: CommonTypes.CompletionResult) =>
    isCartChanged(result)
      ? modals.navigate(...failureModalOf(result, true))
      : modals.navigate('ErrorModal', {
          cause: causeOf(result),
          onClose: () => afterSales.navigate('Booking'),
        });

  function rebook(chosen: APITypes.Package) {
    showLoader();
    params.handlePackageSelection(chosen, async result => {
      await untilInFront();
      if (hasFailed(result)) giveUp(result);
      else goOn(chosen);
    });
    dispatch(actions.selectPackage(direction, chosen));
  }

  return { rebook, isLoading };
}

/** After a success the loader stays until the next screen has taken over. */
function useLoader() {
  const status = useSelector(selectors.bookingStatusSelector);
  const isFocused = useIsFocused();
  const [isRebooking, setRebooking] = useState(false);
  if (isRebooking && status !== 'loading' && !isFocused) setRebooking(false);

  return {
    isLoading: isRebooking || (isFocused && status === 'loading'),
    showLoader: () => setRebooking(true),
  };
}

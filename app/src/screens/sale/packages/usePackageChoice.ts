import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { getAppVersionInfo } from '#app/components/packages/getAppVersionInfo';
import {
  useCallbackOnceWithEnabler,
  useIsMounted,
  useModalNavigation,
  useSalesNavigation,
  useUntilInFront,
} from '#app/Hooks';

const { actions, selectors } = Store.Sale;

/** A choice holds seats on the back end. Coming back to the screen gives them up again. */
export function usePackageChoice(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const untilInFront = useUntilInFront();
  const { isLoading, showLoader } = useLoader();

  const giveUp = () =>
    void dispatch(
      direction === 'outbound' ? actions.cancelBooking() : actions.revertTravels(direction),
    );
  const [armGiveUp, giveUpOnce] = useCallbackOnceWithEnabler(giveUp, [dispatch, direction]);
  useFocusEffect(giveUpOnce);

  const choose = (offer: APITypes.Package) => {
    showLoader();
    dispatch(
      actions.selectPackage(direction, offer, getAppVersionInfo(), async result => {
        // The traveller went back to the trains without waiting for the response.
        if (!isMounted()) return giveUp();
        await untilInFront();

        // Armed only now: a modal that closes during the request must not undo it.
        armGiveUp();
        if (hasFailed(result)) return modals.navigate('ErrorModal', { cause: causeOf(result) });
        sales.navigate('OptionsSelection', { direction, trackingSubKey: direction });
      }),
    );
  };

  return { choose, isLoading };
}

function useLoader() {
  const status = useSelector(selectors.bookingStatusSelector);
  const isFocused = useIsFocused();
  // The status alone is not enough: an earlier booking's cancellation may clear it during a choice.
  const [isChoosing, setChoosing] = useState(false);
  if (isChoosing && (status === 'success' || status === 'error')) setChoosing(false);

  return {
    isLoading: isChoosing || (isFocused && status === 'loading'),
    showLoader: () => setChoosing(true),
  };
}

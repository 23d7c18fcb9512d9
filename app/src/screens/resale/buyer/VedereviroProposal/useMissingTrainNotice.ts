import { type CommonTypes, Store } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import { useModalNavigation } from '#app/Hooks';

const { selectors } = Store.Sale;

const isTrainMissingSelector = (state: CommonTypes.RootState) =>
  !!selectors.vedereviroAssignSellersDataSelector(state) &&
  !selectors.vedereviroIsLoadingSelector(state) &&
  !selectors.vedereviroBookingRecapSelector(state);

/** The seats are reserved, but their train could not be loaded. No callback reports that. */
export function useMissingTrainNotice() {
  const modals = useModalNavigation();
  const isTrainMissing = useSelector(isTrainMissingSelector);
  const cause = useCause(selectors.vedereviroErrorMessageSelector);
  const tell = useEffectEvent(() => modals.navigate('ErrorModal', { cause }));

  useEffect(() => {
    if (isTrainMissing) tell();
  }, [isTrainMissing]);
}

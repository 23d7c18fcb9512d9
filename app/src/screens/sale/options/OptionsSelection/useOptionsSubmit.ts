import { useFocusEffect } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed } from '../../../../components/failures/requestResult';
import type { SelectedOption } from '../../../../components/options/optionsForm';
import { useIsMounted } from '../../../../design-system/hooks/useIsMounted';
import {
  useCallbackOnceWithEnabler,
  useModalNavigation,
  useSalesNavigation,
} from '../../../../Hooks';
import type { SalesRoutes } from '../../../../routes';

const { actions, selectors } = Store.Sale;

/** Adds options to the booking and goes on. Coming back to the screen takes them out again. */
export function useOptionsSubmit({ direction, funnelType }: SalesRoutes['OptionsSelection']) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const isReturnTrip = useSelector(selectors.journeySearchHasInboundSelectedSelector);

  const [armRevert, revertOnce] = useCallbackOnceWithEnabler(
    () => void dispatch(actions.revertOptions(direction)),
    [dispatch, direction],
  );
  useFocusEffect(revertOnce);

  const goOn = () =>
    direction === 'outbound' && isReturnTrip
      ? sales.navigate('SearchResults', { direction: 'inbound', trackingSubKey: 'inbound' })
      : sales.navigate('ContactForm', { funnelType });

  return (options: SelectedOption[]) =>
    dispatch(
      actions.submitOptions(direction, options, result => {
        // The traveller went back without waiting, and the step before gives the journey up.
        if (!isMounted()) return;

        // Armed only now: a modal that closes during the request must not undo it.
        armRevert();
        if (hasFailed(result)) modals.navigate('ErrorModal');
        else goOn();
      }),
    );
}

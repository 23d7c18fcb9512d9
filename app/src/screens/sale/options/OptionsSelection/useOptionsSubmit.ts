import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { failureModalOf } from '#app/components/payment/paymentResult';
import { hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { heldLines } from '#app/components/options/heldOptions';
import type { OptionsForm, SelectedOption } from '#app/components/options/optionsForm';
import { useCallbackOnceWithEnabler, useModalNavigation, useSalesNavigation } from '#app/Hooks';
import type { SalesRoutes } from '#app/routes';

const { actions, selectors } = Store.Sale;

/** Adds options to the booking and goes on. Coming back to the screen takes them out again. */
export function useOptionsSubmit(
  { direction, funnelType }: SalesRoutes['OptionsSelection'],
  form: OptionsForm,
) {
  const dispatch = useDispatch();
  const request = useRequest();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const isReturnTrip = useSelector(selectors.journeySearchHasInboundSelectedSelector);
  const store = useStore<CommonTypes.RootState>();
  const mayHoldOptions = useRef(false);
  // The store as it was without this screen's options. After a failed revert it still holds them.
  const [stateWithoutOptions, setStateWithoutOptions] = useState<CommonTypes.RootState>();

  const [armRevert, revertOnce] = useCallbackOnceWithEnabler(
    () =>
      void dispatch(
        actions.revertOptions(direction, result => {
          if (hasFailed(result)) return;
          mayHoldOptions.current = false;
          setStateWithoutOptions(store.getState());
        }),
      ),
    [dispatch, store, direction],
  );
  // They may have been changed in the cart meanwhile.
  const [armReading, readOnce] = useCallbackOnceWithEnabler(() => {
    const cart = selectors.cartInfosSelector(direction)(store.getState());
    form.setFieldValue('options', heldLines(cart));
  }, [store, form, direction]);
  useFocusEffect(readOnce);
  useFocusEffect(revertOnce);

  const goOn = () => {
    armReading();
    if (direction === 'outbound' && isReturnTrip)
      sales.navigate('SearchResults', { direction: 'inbound', trackingSubKey: 'inbound' });
    else sales.navigate('ContactForm', { funnelType });
  };

  async function submit(options: SelectedOption[]) {
    // The back end adds to what it holds, so a revert that has failed is tried again first.
    const revert = mayHoldOptions.current
      ? await request(done => actions.revertOptions(direction, done))
      : undefined;
    mayHoldOptions.current = true;
    setStateWithoutOptions(stateWithoutOptions ?? store.getState());
    const result =
      revert && hasFailed(revert)
        ? revert
        : await request(done => actions.submitOptions(direction, options, done));

    // Armed only now: a modal that closes during the requests must not undo them.
    armRevert();
    if (hasFailed(result)) modals.navigate(...failureModalOf(result));
    else goOn();
  }

  return { submit, stateWithoutOptions };
}

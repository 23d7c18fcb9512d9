import { type APITypes, type CommonTypes, Store, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { OfferedOption, OptionsFormValues } from '#app/components/options/optionsForm';
import { OptionsSelection as Body } from '#app/ScreenContents';
import { useForm, useFormState } from '#app/DesignSystem';
import type { SalesScreenProps } from '#app/routes';
import { useOfferTracking, useSubmitTracking } from './tracking';
import { useOptionsSubmit } from './useOptionsSubmit';

const { actions, selectors } = Store.Sale;

const NO_OFFER: OfferedOption[] = [];
const NOTHING_CHOSEN: OptionsFormValues = { options: [] };

export function OptionsSelection({ route: { params } }: SalesScreenProps<'OptionsSelection'>) {
  const { direction } = params;
  const bookedCart = useSelector(selectors.cartInfosSelector(direction));
  const { options, isLoading, reloadOffer } = useOffer(
    direction,
    bookedCart?.passengersSummary.children?.count,
  );
  const trackSubmit = useSubmitTracking(direction);
  useOfferTracking(direction, options, isLoading);

  const form = useForm<OptionsFormValues>({
    initialValues: NOTHING_CHOSEN,
    validate: Validators.options(options),
    onSubmit(values) {
      submit(values.options);
      trackSubmit(values.options);
    },
  });
  const { submit, stateWithoutOptions } = useOptionsSubmit(params, form);
  const chosen = useFormState(form, state => state.values.options);
  const cartSelector = selectors.cartInfosSelector(direction, { options: chosen });
  // A booking that still holds the submitted options would count them twice.
  const cart = useSelector((state: CommonTypes.RootState) =>
    cartSelector(stateWithoutOptions ?? state),
  );

  return (
    <Body
      form={form}
      direction={direction}
      options={options}
      selectedPackage={useSelector(selectors.selectedPackageSelector(direction))}
      cartInfosByDirection={{ [direction]: cart }}
      isLoading={isLoading}
      reloadOffer={reloadOffer}
      isBookingLoading={useSelector(selectors.bookingStatusSelector) === 'loading'}
    />
  );
}

function useOffer(direction: APITypes.Direction, childrenCount?: number) {
  const dispatch = useDispatch();
  const status = useSelector(selectors.optionsStatusSelector(direction));
  const offer = useSelector(selectors.optionsSelector(direction, childrenCount));

  useEffect(() => {
    dispatch(actions.fetchOptions(direction));
    // The contact form's invitation leads to the login, which asks whether single sign-on is down.
    dispatch(actions.fetchBlocCms(['Desactivation_PVX']));
  }, [dispatch, direction]);

  const hasFailed = status === 'error';

  return {
    // After a failure the store still has the offer for the train chosen before.
    options: hasFailed ? NO_OFFER : offer,
    isLoading: !status || status === 'loading',
    reloadOffer: hasFailed ? () => dispatch(actions.fetchOptions(direction)) : undefined,
  };
}

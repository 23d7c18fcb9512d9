import { type APITypes, Store, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  changesFrom,
  type OfferedOption,
  type OptionsFormValues,
} from '../../../../components/options/optionsForm';
import { OptionsSelection as Body } from '../../../../components/options/OptionsSelection';
import { useForm, useFormState } from '../../../../DesignSystem';
import type { SalesScreenProps } from '../../../../routes';
import { heldLines } from '../heldOptions';
import { useOfferTracking, useSubmitTracking } from './tracking';
import { useOptionsSubmit } from './useOptionsSubmit';

const { actions, selectors } = Store.Sale;

const NO_OFFER: OfferedOption[] = [];
const NOTHING_CHOSEN: OptionsFormValues = { options: [] };

export function OptionsSelection({ route: { params } }: SalesScreenProps<'OptionsSelection'>) {
  const { direction } = params;
  const bookedCart = useSelector(selectors.cartInfosSelector(direction));
  const { options, isLoading } = useOffer(direction, bookedCart?.passengersSummary.children?.count);
  const submit = useOptionsSubmit(params);
  const trackSubmit = useSubmitTracking(direction);
  useOfferTracking(direction, options, isLoading);

  // The booking holds the chosen options from a submit until they have been taken out again, which
  // may fail. They must be neither counted nor sent twice.
  const changesTo = (values: OptionsFormValues) =>
    changesFrom(heldLines(bookedCart), values.options);

  const form = useForm<OptionsFormValues>({
    initialValues: NOTHING_CHOSEN,
    validate: Validators.options(options),
    onSubmit(values) {
      submit(changesTo(values));
      trackSubmit(values.options);
    },
  });
  const changes = changesTo(useFormState(form, state => state.values));
  const cart = useSelector(selectors.cartInfosSelector(direction, { options: changes }));

  return (
    <Body
      form={form}
      direction={direction}
      options={options}
      selectedPackage={useSelector(selectors.selectedPackageSelector(direction))}
      cartInfosByDirection={{ [direction]: cart }}
      isLoading={isLoading}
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
    // The contact form's invitation leads to the log-in, which asks whether single sign-on is down.
    dispatch(actions.fetchBlocCms(['Desactivation_PVX']));
  }, [dispatch, direction]);

  // After a failure the store still has the offer for the train chosen before.
  return {
    options: status === 'error' ? NO_OFFER : offer,
    isLoading: !status || status === 'loading',
  };
}

import { type APITypes, Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import type { OptionsFormValues } from '#app/components/options/optionsForm';
import { useForm, useFormState } from '#app/DesignSystem';
import * as ScreenContents from '#app/ScreenContents';
import { addableOptions } from './addedOptions';
import { useAddOptions } from './useAddOptions';
import { useOffer } from './useOffer';

const { selectors } = Store.AfterSale;

/** More options for a booked journey, a better package, other seats. Quantities are additions. */
export function AddOptionsSelection({ direction }: { direction: APITypes.Direction }) {
  const held = useSelector(selectors.bookingSelectedOptionsSelector(direction));
  const offer = useOffer(direction);
  const train = useTrain(direction);
  const { submit, openInboundOptions } = useAddOptions(direction);

  const form = useForm<OptionsFormValues>({
    initialValues: {
      options: held.map(({ id }) => ({ id, quantity: 0 })),
      isUpgrade: false,
      isChangeSeat: false,
    },
    validate: Validators.options(offer.options),
    onSubmit: submit,
  });
  const values = useFormState(form, state => state.values);
  const cart = useSelector(
    selectors.cartInfosSelector(direction, {
      options: values.options,
      isChangeSeatSelected: values.isChangeSeat,
      isZentaPlusUpgradeSelected: values.isUpgrade,
    }),
  );

  return (
    <ScreenContents.OptionsSelection
      {...offer}
      {...train}
      isAfterSale
      form={form}
      direction={direction}
      options={addableOptions(offer.options)}
      cartInfosByDirection={{ [direction]: cart }}
      expiryTimestamp={useSelector(selectors.bookingExpiryTimestampSelector)}
      canAddInboundOptions={useSelector(selectors.bookingRulesSelector).canModifyInbound}
      openInboundOptions={() => openInboundOptions(values)}
    />
  );
}

function useTrain(direction: APITypes.Direction) {
  const offersSeats = useSelector(selectors.optionChangeSeatAvailableSelector)[direction];
  const { firstSegment, secondSegment } = useSelector(selectors.canChangeSeatsSelector(direction));
  const isChosenSlow = useSelector(selectors.isZentaSlowSelector(direction));
  const isBookedSlow = useSelector(selectors.bookingServiceIsZentaSlowSelector(direction, 0));

  return {
    canChangeSeatOption: offersSeats && (firstSegment || secondSegment),
    isZentaSlow: isChosenSlow || isBookedSlow,
  };
}

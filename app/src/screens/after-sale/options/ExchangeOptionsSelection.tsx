import { type APITypes, type CommonTypes, Store, Validators } from '@zenta/core';
import { useSelector, useStore } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { changesFrom, type OptionsFormValues } from '#app/components/options/optionsForm';
import { useForm, useFormState } from '#app/DesignSystem';
import * as ScreenContents from '#app/ScreenContents';
import { useOffer } from './useOffer';
import { useSendOptions } from './useSendOptions';

const { selectors } = Store.AfterSale;

/** The options of a newly chosen train. Quantities are totals, and start at what the journey holds. */
export function ExchangeOptionsSelection({ direction }: { direction: APITypes.Direction }) {
  const held = useSelector(selectors.bookingSelectedOptionsSelector(direction));
  const offer = useOffer(direction);
  const send = useSendOptions();
  const goOn = useNextStep(direction);

  const form = useForm<OptionsFormValues>({
    initialValues: { options: held },
    validate: Validators.options(offer.options),
    async onSubmit({ options }) {
      if (await send({ direction, options, upgradeOptionSelected: false })) goOn();
    },
  });
  const wanted = useFormState(form, state => state.values.options);
  const options = changesFrom(held, wanted);
  const cart = useSelector(selectors.cartInfosSelector(direction, { options }));
  const total = useSelector(selectors.exchangeTotalSelector(direction, options));

  return (
    <ScreenContents.OptionsSelection
      {...offer}
      isAfterSale
      form={form}
      direction={direction}
      upgradeOption={undefined}
      totalOverride={total}
      expiryTimestamp={useSelector(selectors.bookingExpiryTimestampSelector)}
      cartInfosByDirection={{ [direction]: cart }}
    />
  );
}

function useNextStep(direction: APITypes.Direction) {
  const store = useStore<CommonTypes.RootState>();
  const { goTo } = usePathNavigation();

  return () => {
    const state = store.getState();
    // The path has no step for options when the old train offered none.
    const isInPath = selectors
      .sanitizedPathSelector(state)
      .some(({ key }) => key === `options-${direction}`);
    const next = selectors.nextStepSelector(`${isInPath ? 'options' : 'rebook'}-${direction}`)(
      state,
    );
    goTo(next?.key, { isExchangeTunnel: true });
  };
}

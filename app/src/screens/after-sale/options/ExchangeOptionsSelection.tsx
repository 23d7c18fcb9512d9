import {
  type APITypes,
  type CartDetailsTypes,
  type CommonTypes,
  Store,
  Utils,
  Validators,
} from '@zenta/core';
import { useSelector, useStore } from 'react-redux';
import { usePathNavigation } from '../../../components/after-sale/pathNavigation';
import { useExchangeSearch } from '../../../components/after-sale/useExchangeSearch';
import { changesFrom, type OptionsFormValues } from '../../../components/options/optionsForm';
import { useForm, useFormState } from '../../../DesignSystem';
import * as ScreenContents from '../../../ScreenContents';
import { useOffer, useSendOptions } from './useOffer';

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
  const total = useTotalWith(direction, cart);

  return (
    <ScreenContents.OptionsSelection
      {...offer}
      isAfterSale
      form={form}
      direction={direction}
      upgradeOption={undefined}
      totalOverride={total}
      cartInfosByDirection={{ [direction]: cart }}
    />
  );
}

/** What the whole exchange will cost. A journey's own total leaves out the fee and the other journey. */
function useTotalWith(direction: APITypes.Direction, cart?: CartDetailsTypes.CartInfos) {
  const withoutOptions = useSelector(selectors.cartInfosSelector(direction, { options: [] }));
  const { leftToPay = 0 } = useSelector(selectors.cartRecapSelector).totalPrices;
  const journey = useSelector(selectors.bookingSelector)?.[direction];
  const added = (cart?.totalPrice ?? 0) - (withoutOptions?.totalPrice ?? 0);
  // What a cheaper train saves is not paid back, but it pays for options first.
  const saved = journey?.provisionalCompensationFees ?? 0;

  return Utils.price.roundPrice(leftToPay + Math.max(0, added - saved));
}

function useNextStep(direction: APITypes.Direction) {
  const store = useStore<CommonTypes.RootState>();
  const { goTo } = usePathNavigation();
  const search = useExchangeSearch();

  return () => {
    const state = store.getState();
    // The path has no step for options when the old train offered none.
    const isInPath = selectors
      .sanitizedPathSelector(state)
      .some(({ key }) => key === `options-${direction}`);
    const next = selectors.nextStepSelector(`${isInPath ? 'options' : 'rebook'}-${direction}`)(
      state,
    );

    if (next?.key === 'rebook-inbound') search('inbound');
    goTo(next?.key, { isExchangeTunnel: true });
  };
}

import { type APITypes, Store, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { failureModalOf } from '#app/components/payment/paymentResult';
import { hasFailed } from '#app/components/requests/requestResult';
import { ModalActions } from '#app/components/modals/ModalActions';
import { changesOfList, heldLines, withFlexAsOneLine } from '#app/components/options/heldOptions';
import { getOtherOptionMetas, type OptionMetas } from '#app/components/options/optionMetas';
import type { OptionsFormValues } from '#app/components/options/optionsForm';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { Box } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Button, Modal, OptionList, SectionHeader, useForm } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';

const { actions, selectors } = Store.Sale;

/** Changes the options of both directions from the cart. It closes without waiting for the result. */
export function AddAdditionalOptions() {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const { goBack, navigate } = useModalNavigation();
  const metas = useMetas();
  const hasInbound = !!useSelector(selectors.bookingHasInboundSelector);
  const outbound = useDirectionOptions('outbound', true);
  const inbound = useDirectionOptions('inbound', hasInbound);

  const submit = () => {
    dispatch(
      actions.submitBothDirectionOptions(
        outbound.changes(),
        hasInbound ? inbound.changes() : undefined,
        result => {
          if (hasFailed(result)) navigate(...failureModalOf(result));
        },
      ),
    );
    goBack();
  };

  return (
    <Modal noClose noTopSpace title={t('common.outboundTravel')}>
      {outbound.isLoading || inbound.isLoading ? (
        <LargeLoader />
      ) : (
        <>
          <OptionList isFromModal metas={metas} {...outbound.list} />
          {hasInbound ? (
            <Box marginTop="m">
              <SectionHeader title={t('common.inboundTravel')} />
              <OptionList isFromModal metas={metas} {...inbound.list} />
            </Box>
          ) : null}
        </>
      )}
      <ModalActions marginTop="s">
        <Button testID="submitButton" label={t('common.cta.validate')} onPress={submit} />
        <Button outlined label={t('common.cta.cancel')} onPress={() => goBack()} />
      </ModalActions>
    </Modal>
  );
}

function useDirectionOptions(direction: APITypes.Direction, isBooked: boolean) {
  const dispatch = useDispatch();
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const offer = useSelector(
    selectors.optionsSelector(direction, cart?.passengersSummary.children?.count),
  );
  const status = useSelector(selectors.optionsStatusSelector(direction));
  const held = heldLines(cart);
  const form = useForm<OptionsFormValues>({
    initialValues: { options: withFlexAsOneLine(held) },
    validate: Validators.options(offer),
  });

  const isMissing = isBooked && offer.length === 0;
  useEffect(() => {
    if (isMissing) dispatch(actions.fetchOptions(direction));
  }, [dispatch, direction, isMissing]);

  return {
    isLoading: status === 'loading',
    list: { form, options: offer.filter(({ id }) => id !== 'flexChild') },
    changes: () => changesOfList(held, form.getState().values.options, offer),
  };
}

function useMetas(): OptionMetas {
  const texts = useIntl().t('optionsSelection.options');
  const theme = useTheme();
  const { white } = theme.colors.common;
  const metas = getOtherOptionMetas(texts, theme);
  const square = { iconWidth: 30, iconHeight: 30 };

  return {
    ...metas,
    bike: { ...metas.bike, ...square },
    bike_hook: { ...metas.bike_hook, ...square },
    flex: {
      ...square,
      icon: 'flexibility48',
      color: white,
      fill: white,
      priceDescription: texts.perAdult,
    },
  };
}

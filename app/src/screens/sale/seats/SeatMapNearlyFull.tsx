import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { selectors } = Store.AfterSale;

export function SeatMapNearlyFull({ route: { params } }: ModalProps<'SeatMapNearlyFull'>) {
  const { t } = useIntl();
  const { title, content } = t('common.modal.seatMapNearlyFull');
  const sales = useSalesNavigation();
  const { goTo } = usePathNavigation();
  const isChildAdded = useSelector(selectors.isChildAddedInNavigationPathSelector);
  const nextStep = useSelector(selectors.nextStepAfterSkippedSeatMapSelector);
  const isExchangeTunnel = useSelector(selectors.isExchangeTunnelSelector);

  // A change without a next step ends on its booking page, never in the sale's cart.
  const goOn = () =>
    params.isAfterSale
      ? goTo(nextStep?.key, { isExchangeTunnel })
      : sales.navigate('CartSummary', {});

  return (
    <Modal noClose title={title} headImageName="illuErreur" imageProps={{ width: 75, height: 120 }}>
      <Text centered>
        {params.isAfterSale && isChildAdded
          ? content.withAddedChildren
          : content.withoutAddedChildren}
      </Text>
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={goOn} />
      </ModalActions>
    </Modal>
  );
}

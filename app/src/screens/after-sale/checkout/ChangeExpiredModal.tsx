import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useAfterSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { selectors } = Store.AfterSale;

/** The back end has dropped the change. Customer care may still ask for a payment. */
export function ChangeExpiredModal({ navigation }: ModalProps<'ChangeExpiredModal'>) {
  const { t, l } = useIntl();
  const afterSales = useAfterSalesNavigation();
  const { totalPrices } = useSelector(selectors.cartRecapSelector);
  // Until the booking has been read again, this is still the price of the lost change.
  const leftToPay = useSelector(selectors.bookingIsCRCPendingSelector) ? totalPrices.leftToPay : 0;
  const texts = t('common.modal.changeExpired');

  return (
    <Modal noClose title={texts.title} headIconNames={['alert48']}>
      <Text centered>{texts.description}</Text>
      {leftToPay ? (
        <Box marginTop="xs">
          <Text centered weight={500}>
            {t('common.modal.changeExpired.amount', { price: l('currency', leftToPay) })}
          </Text>
        </Box>
      ) : null}
      <ModalActions marginTop="s">
        <Button
          label={t('common.cta.ok')}
          onPress={() => (leftToPay ? navigation.goBack() : afterSales.navigate('Booking'))}
        />
      </ModalActions>
    </Modal>
  );
}

import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Button, Link, Modal } from '#app/DesignSystem';
import { useAfterSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

/** Customer care has prepared a change, which waits for the traveller's payment. */
export function PendingPayment({ navigation, route }: ModalProps<'PendingPaymentModal'>) {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;
  const afterSales = useAfterSalesNavigation();
  const texts = t('common.modal.pendingPayment');
  const isExchangeTunnel = !!route.params?.isExchangeTunnel;

  return (
    <Modal noClose title={texts.title} headIconNames={['info48']}>
      <Text centered>{texts.description}</Text>
      <Box marginVertical="xs">
        <Text centered weight={500} color={secondary.dark}>
          {texts.highlight}
        </Text>
      </Box>
      <Text centered>{texts.info}</Text>
      <ModalActions marginTop="s">
        <Button
          label={texts.goToRecap}
          onPress={() => afterSales.navigate('CartSummary', { isExchangeTunnel })}
        />
        {/* Leaving the recap leads back here, so without this there is no way out but to pay. */}
        <Link centered onPress={() => navigation.goBack()}>
          {t('common.cta.abort')}
        </Link>
      </ModalActions>
    </Modal>
  );
}

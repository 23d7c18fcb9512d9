import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useBookingReturn } from '../useBookingReturn';

/** Warns that an exchange takes the seats off the market. */
export function ConfirmSellerExchangeModal({ route }: ModalProps<'ConfirmSellerExchangeModal'>) {
  const { t } = useIntl();
  const { title, descriptions } = t('common.modal.confirmSellerExchange');

  return (
    <ResaleDialog icon="alert48" title={title} paragraphs={descriptions}>
      <Button label={t('common.continue')} onPress={() => route.params.handleContinue()} />
      <Button outlined label={t('common.cta.abort')} onPress={useBookingReturn()} />
    </ResaleDialog>
  );
}

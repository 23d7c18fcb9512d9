import { Store } from '@zenta/core';
import { useRequest } from '#app/components/requests/useRequest';
import { causeOf } from '#app/components/requests/requestResult';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useScreenView } from '#app/tracking/screenViews';
import { useSellerRequest } from './useSellerRequest';

const SCREEN_VIEW = {
  funnel_type: '',
  screen_class: '/after-sales/exchange-cancel-resale',
  screen_name: 'after sales - exchange cancel resale',
};

export function SellerCancelRegistrationModal({
  route: { params },
}: ModalProps<'SellerCancelRegistrationModal'>) {
  const { bookingNumber, data, trackingSubKey } = params;
  const texts = useIntl().t('common.modal.sellerCancelRegistration');
  const request = useRequest();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const { isSending, hasSucceeded } = useSellerRequest();
  useScreenView(SCREEN_VIEW);

  async function withdraw() {
    const result = await request(done =>
      Store.AfterSale.actions.sellerCancelRegistration({ bookingNumber, data }, done),
    );
    closeModal('SellerCancelRegistrationModal');
    if (!hasSucceeded(result)) return modals.navigate('ErrorModal', { cause: causeOf(result) });
    modals.navigate('SellerConfirmCancelRegistrationModal', { bookingNumber, trackingSubKey });
  }

  return (
    <ResaleDialog icon="alert48" title={texts.title} paragraphs={texts.description}>
      <Button label={texts.continue} loading={isSending} onPress={withdraw} />
      <Button
        outlined
        label={texts.stayInLine}
        disabled={isSending}
        onPress={() => modals.goBack()}
      />
    </ResaleDialog>
  );
}

import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers, useUntilInFront } from '#app/Hooks';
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
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const { isSending, hasSucceeded } = useSellerRequest();
  const untilInFront = useUntilInFront();
  useScreenView(SCREEN_VIEW);

  const withdraw = () =>
    dispatch(
      Store.AfterSale.actions.sellerCancelRegistration({ bookingNumber, data }, async result => {
        const isWithdrawn = hasSucceeded(result);
        await untilInFront();
        closeModal('SellerCancelRegistrationModal');
        if (!isWithdrawn) return modals.navigate('ErrorModal');
        modals.navigate('SellerConfirmCancelRegistrationModal', { bookingNumber, trackingSubKey });
      }),
    );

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

import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useNavigationHelpers, useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function TicketResent({ route: { params } }: ModalProps<'TicketResent'>) {
  const { t } = useIntl();
  const { sectionTitle, confirmModalContent } = t('afterSale.forgottenBookingNumber');
  const tabs = useRootTabNavigation();
  const { resetToAfterSales } = useNavigationHelpers();

  const openImportForm = () => {
    resetToAfterSales();
    tabs.navigate('MyBookings', {
      screen: 'LoginByEmail',
      params: { screen: 'Upcoming', params: { email: params.email } },
    });
  };

  return (
    <Modal noClose title={`${sectionTitle} ?`} headIconNames={['mail48']}>
      <Text centered>{confirmModalContent}</Text>
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={openImportForm} />
      </ModalActions>
    </Modal>
  );
}

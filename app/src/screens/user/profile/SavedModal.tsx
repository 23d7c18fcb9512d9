import { ModalActions } from '#app/components/modals/ModalActions';
import { Button, Modal } from '#app/DesignSystem';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';

export function ConfirmUpdateUserInfoModal() {
  return <SavedModal title={useIntl().t('user.validationModal.title')} />;
}

export function ConfirmUpdatePasswordModal() {
  return <SavedModal title={useIntl().t('user.validationModal.confirmUpdatePassword')} />;
}

function SavedModal({ title }: { title: string }) {
  const { t } = useIntl();
  const tabs = useRootTabNavigation();

  return (
    <Modal noClose title={title} headIconNames={['validCheck48']}>
      <ModalActions>
        <Button
          testID="closeButton"
          label={t('user.validationModal.close')}
          onPress={() => tabs.navigate('MyAccount')}
        />
      </ModalActions>
    </Modal>
  );
}

import { ModalActions } from '../../../components/modals/ModalActions';
import { Text } from '../../../design-system/primitives';
import { Button, Modal } from '../../../DesignSystem';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

export function PasswordResetModal({ navigation }: ModalProps<'PasswordResetModal'>) {
  const { t } = useIntl();

  return (
    <Modal noClose title={t('user.passwordResetModal.title')} headIconNames={['mail48']}>
      <Text centered>{t('user.passwordResetModal.content')}</Text>
      <ModalActions marginTop="s">
        <Button
          testID="confirmButton"
          label={t('common.cta.ok')}
          onPress={() => navigation.goBack()}
        />
      </ModalActions>
    </Modal>
  );
}

import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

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

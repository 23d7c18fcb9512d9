import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Button } from '../../design-system/buttons/Button';
import { Modal } from '../../design-system/modal/Modal';
import { Text } from '../../design-system/primitives';
import { useIntl } from '../../intl';
import { ModalActions } from './ModalActions';

/** Asks before a funnel is left. */
export function CancelModal({ onCancel, children }: PropsWithChildren<{ onCancel(): void }>) {
  const texts = useIntl().t('common.modal.cancelSale');
  const navigation = useNavigation();

  return (
    <Modal noClose title={texts.title} headIconNames={['alert48']}>
      <Text centered>{texts.message}</Text>
      {children}
      <ModalActions marginTop="s">
        <Button label={texts.primaryButton} onPress={onCancel} />
        <Button outlined label={texts.secondaryButton} onPress={() => navigation.goBack()} />
      </ModalActions>
    </Modal>
  );
}

import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Button } from '#app/design-system/buttons/Button';
import { Modal } from '#app/design-system/modal/Modal';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { ModalActions } from './ModalActions';

type Props = PropsWithChildren<{ isLeaving?: boolean; onCancel(): void }>;

/** Asks before a funnel is left. */
export function CancelModal({ isLeaving, onCancel, children }: Props) {
  const texts = useIntl().t('common.modal.cancelSale');
  const navigation = useNavigation();

  return (
    <Modal noClose title={texts.title} headIconNames={['alert48']}>
      <Text centered>{texts.message}</Text>
      {children}
      <ModalActions marginTop="s">
        <Button label={texts.primaryButton} loading={isLeaving} onPress={onCancel} />
        <Button
          outlined
          disabled={isLeaving}
          label={texts.secondaryButton}
          onPress={() => navigation.goBack()}
        />
      </ModalActions>
    </Modal>
  );
}

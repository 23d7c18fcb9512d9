import type { PropsWithChildren } from 'react';
import { Modal } from '#app/design-system/modal/Modal';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { ConfirmOrCancel } from './ConfirmOrCancel';

type Props = PropsWithChildren<{ isLeaving?: boolean; onCancel(): void }>;

/** Asks before a funnel is left. */
export function CancelModal({ isLeaving, onCancel, children }: Props) {
  const texts = useIntl().t('common.modal.cancelSale');

  return (
    <Modal noClose title={texts.title} headIconNames={['alert48']}>
      <Text centered>{texts.message}</Text>
      {children}
      <ConfirmOrCancel
        marginTop="s"
        confirmLabel={texts.primaryButton}
        cancelLabel={texts.secondaryButton}
        isBusy={isLeaving}
        isTooLateToCancel={isLeaving}
        onConfirm={onCancel}
      />
    </Modal>
  );
}

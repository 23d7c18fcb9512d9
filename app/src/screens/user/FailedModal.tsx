import { InfoModal } from '#app/components/modals/InfoModal';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function FailedModal({ route: { params } }: ModalProps<'FailedModal'>) {
  const { title, content, tryAgain } = useIntl().t('user.failedModal');

  return (
    <InfoModal noClose title={title} headIconNames={['alert48']}>
      <Text centered>{params?.isAccountCreation ? content : tryAgain}</Text>
    </InfoModal>
  );
}

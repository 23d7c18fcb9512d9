import { InfoModal } from '../../components/modals/InfoModal';
import { Text } from '../../design-system/primitives';
import { useIntl } from '../../intl';
import type { ModalProps } from '../../routes';

export function FailedModal({ route: { params } }: ModalProps<'FailedModal'>) {
  const { title, content, tryAgain } = useIntl().t('user.failedModal');

  return (
    <InfoModal noClose title={title} headIconNames={['alert48']}>
      <Text centered>{params?.isAccountCreation ? content : tryAgain}</Text>
    </InfoModal>
  );
}

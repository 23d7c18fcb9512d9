import { InfoModal } from '../../components/modals/InfoModal';
import { Text } from '../../design-system/primitives';
import { useIntl } from '../../intl';

export function FailedModal() {
  const { title, content } = useIntl().t('user.failedModal');

  return (
    <InfoModal noClose title={title} headIconNames={['alert48']}>
      <Text centered>{content}</Text>
    </InfoModal>
  );
}

import { InfoModal } from '#app/components/modals/InfoModal';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

export function PaymentFailed() {
  const { title, description } = useIntl().t('common.modal.paymentFailed');

  return (
    <InfoModal
      noClose
      title={title}
      headIconNames={['cardFail48']}
      iconProps={{ width: 56, height: 56 }}
    >
      <Text centered>{description}</Text>
    </InfoModal>
  );
}

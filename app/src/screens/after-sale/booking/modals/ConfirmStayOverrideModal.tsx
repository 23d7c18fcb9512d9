import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ChangeActions } from '#app/components/after-sale/ChangeActions';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useStationChange } from './useStationChange';

const { bookingStationsSelector } = Store.AfterSale.selectors;

export function ConfirmStayOverrideModal({ route }: ModalProps<'ConfirmStayOverrideModal'>) {
  const { direction } = route.params;
  const { title, subtitle, confirm } = useIntl().t('common.modal.confirmStayOverride');
  const { origin, destination } = useSelector(bookingStationsSelector)[direction];
  const { send, isSending, failure } = useStationChange(route.params);

  const stay = () => {
    if (origin && destination) void send({ origin, destination });
    else console.error('Could not retrieve initial stations');
  };

  return (
    <Modal noClose title={title[direction]} headIconNames={['go48']}>
      <Text centered>{`${subtitle[0]}\n${subtitle[1]}\n\n${subtitle[2]}`}</Text>
      {failure ? <RequestFailed cause={failure} /> : null}
      <ChangeActions isSending={isSending}>
        <Button label={confirm} loading={isSending} onPress={stay} />
      </ChangeActions>
    </Modal>
  );
}

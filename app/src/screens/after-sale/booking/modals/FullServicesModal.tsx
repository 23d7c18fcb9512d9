import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ChangeActions } from '#app/components/after-sale/ChangeActions';
import { useRequest } from '#app/components/requests/useRequest';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { actions, selectors } = Store.AfterSale;

export function FullServicesModal({ navigation, route }: ModalProps<'FullServicesModal'>) {
  const { errorType, direction, segmentIndex } = route.params;
  const isStationChange = errorType === 'changeStationError';
  const texts = useIntl().t(
    `common.modal.${isStationChange ? 'fullTrainErrorModal' : 'fullUmUsTrainErrorModal'}`,
  );
  const dispatch = useDispatch();
  const request = useRequest();
  const { closeModal } = useNavigationHelpers();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const [isClosing, setClosing] = useState(false);

  const chooseAgain = () => {
    dispatch(actions.fetchStations(direction, segmentIndex));
    navigation.replace('ChangeStationsModal', { direction, segmentIndex });
  };

  async function close() {
    setClosing(true);
    // The reloaded booking no longer offers to stay on the full train.
    if (!isStationChange && bookingNumber)
      await request(done => actions.fetchBookingWithoutRevert(bookingNumber, done));
    closeModal('FullServicesModal');
  }

  return (
    <Modal noClose title={texts.title} headImageName="illuErreur" imageProps={PICTURE_SIZE}>
      <Text centered>{texts.subtitle}</Text>
      <ChangeActions isSending={isClosing} onCancel={close}>
        <Button
          label={texts.chooseButton}
          loading={isClosing}
          onPress={isStationChange ? chooseAgain : close}
        />
      </ChangeActions>
    </Modal>
  );
}

const PICTURE_SIZE = { width: 75, height: 120 };

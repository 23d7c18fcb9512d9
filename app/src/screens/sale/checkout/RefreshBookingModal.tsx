import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestFailed } from '#app/components/failures/RequestFailed';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { actions, selectors } = Store.Sale;

/** Offers more time when the hold on the seats is about to run out. */
export function RefreshBookingModal({ navigation }: ModalProps<'RefreshBookingModal'>) {
  const texts = useIntl().t('common.modal.expiry.refreshBooking');
  const dispatch = useDispatch();
  const request = useRequest();
  const tabs = useRootTabNavigation();
  const isBusy = useSelector(selectors.bookingStatusSelector) === 'loading';
  const [failure, setFailure] = useState<APITypes.Cause>();

  async function keepSeats() {
    const result = await request(done => actions.refreshBooking(done));
    if (!hasFailed(result)) return navigation.goBack();
    setFailure(causeOf(result));
    // Seats that have been paid meanwhile cannot be held any longer.
    dispatch(actions.lookUpPayment());
  }

  const releaseSeats = () => {
    dispatch(actions.resetBooking());
    tabs.navigate('SearchEngine', {});
  };

  return (
    <Modal noClose title={texts.title} headImageName="hourglass">
      <Text centered>{texts.description}</Text>
      {failure && !isBusy ? <RequestFailed cause={failure} /> : null}
      <ModalActions marginTop="s">
        <Button label={texts.refresh} loading={isBusy} onPress={keepSeats} />
        <Button outlined label={texts.cancel} onPress={releaseSeats} />
      </ModalActions>
    </Modal>
  );
}

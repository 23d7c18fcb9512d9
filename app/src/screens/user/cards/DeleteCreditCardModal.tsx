import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '../../../components/modals/ModalActions';
import { Button, Modal } from '../../../DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '../../../Hooks';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

const { actions, selectors } = Store.User;

export function DeleteCreditCardModal({ route: { params } }: ModalProps<'DeleteCreditCardModal'>) {
  const texts = useIntl().t('user.creditCards');
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';

  const close = () => closeModal('DeleteCreditCardModal');
  const remove = () =>
    dispatch(
      actions.removeFavouriteCard({ index: params.index }, ({ error, cancelled }) =>
        error || cancelled ? modals.navigate('FailedModal') : close(),
      ),
    );

  return (
    <Modal noClose title={texts.modalTitle}>
      <ModalActions>
        <Button
          testID="confirmButton"
          label={texts.confirmRemoval}
          loading={isBusy}
          onPress={remove}
        />
        <Button outlined testID="cancelButton" label={texts.cancelRemoval} onPress={close} />
      </ModalActions>
    </Modal>
  );
}

import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useSalesNavigation, useUserNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { actions, selectors } = Store.SavedInputs;

export function CongratulationModal({ route: { params } }: ModalProps<'CongratulationModal'>) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const user = useUserNavigation();
  const wasInvited = useSelector(selectors.inviteToConnectSelector);

  const goOn = () => {
    if (!params?.fromInviteToConnect && !wasInvited) return user.navigate('UpdateAccount');
    dispatch(actions.setInviteToConnect(false));
    sales.navigate('ContactForm', {});
  };

  return (
    <Modal noClose title={t('user.congratulationModal.title')} headImageName="ticketInspector">
      <Text centered>{t('user.congratulationModal.content')}</Text>
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={goOn} />
      </ModalActions>
    </Modal>
  );
}

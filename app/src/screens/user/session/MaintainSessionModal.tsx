import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useLocalLogout, useLogoutPage } from './useLogout';

const { actions, selectors } = Store.User;

export function MaintainSessionModal({ navigation }: ModalProps<'MaintainSessionModal'>) {
  const texts = useIntl().t('common.modal.expiry.maintainUserSession');
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();
  const logOut = useLocalLogout();
  const afterLogoutPage = useLogoutPage();
  const hasOutage = useSelector(selectors.hasAccountPVXOutageSelector);

  const stay = () => {
    dispatch(actions.extendShortSession());
    navigation.goBack();
  };
  const leave = () => {
    logOut();
    tabs.navigate('MyAccount');
  };

  return (
    <Modal noClose title={texts.title} headImageName="hourglass">
      <Text centered>{texts.description}</Text>
      <ModalActions marginTop="s">
        <Button testID="stayConnectedButton" label={texts.stayConnected} onPress={stay} />
        <Button
          outlined
          testID="disconnectButton"
          label={texts.disconnect}
          disabled={hasOutage}
          onPress={() => afterLogoutPage(leave)}
        />
      </ModalActions>
    </Modal>
  );
}

import { Store } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useNavigationHelpers, useRootTabNavigation, useUserNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useLocalLogout, useLogoutPage } from './useLogout';

export function SessionExpiryModal() {
  const texts = useIntl().t('common.modal.expiry.userSessionExpiry');
  const tabs = useRootTabNavigation();
  const user = useUserNavigation();
  const { closeModal } = useNavigationHelpers();
  const logOut = useLocalLogout(Store.User.actions.logoutByApp);
  const afterLogoutPage = useLogoutPage();

  const endSession = useEffectEvent(() => {
    // The warning may still be open below, offering to keep a session that has ended.
    closeModal('MaintainSessionModal');
    afterLogoutPage(logOut);
  });
  useEffect(() => endSession(), []);

  return (
    <Modal noClose title={texts.title} headImageName="hourglass">
      <Text centered>{texts.description}</Text>
      <ModalActions marginTop="s">
        <Button
          testID="reconnectButton"
          label={texts.reconnect}
          onPress={() => user.navigate('CheckMailVarnConnect', { email: '' })}
        />
        <Button
          outlined
          testID="backToHomeButton"
          label={texts.cancel}
          onPress={() => tabs.navigate('SearchEngine', {})}
        />
      </ModalActions>
    </Modal>
  );
}

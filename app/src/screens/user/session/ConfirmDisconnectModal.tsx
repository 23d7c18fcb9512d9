import { settings } from '@zenta/core';
import { ModalActions } from '../../../components/modals/ModalActions';
import { Button, Modal } from '../../../DesignSystem';
import { useRootTabNavigation } from '../../../Hooks';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';
import { useLocalLogout, useLogoutPage } from './useLogout';

const leadsToApp = (url: string) => url.startsWith(`https://${settings.DEEP_LINKING_DOMAIN}`);

export function ConfirmDisconnectModal({ navigation }: ModalProps<'UserDisconnectModal'>) {
  const texts = useIntl().t('user.confirmDisconnectModal');
  const tabs = useRootTabNavigation();
  const logOut = useLocalLogout();
  const afterLogoutPage = useLogoutPage();

  const disconnect = () => {
    logOut();
    tabs.navigate('MyAccount');
  };

  return (
    <Modal noClose title={texts.title} headIconNames={['outdoor48']}>
      <ModalActions>
        <Button
          testID="confirmButton"
          label={texts.disconnect}
          onPress={() => afterLogoutPage(disconnect, leadsToApp)}
        />
        <Button
          outlined
          testID="cancelButton"
          label={texts.cancel}
          onPress={() => navigation.goBack()}
        />
      </ModalActions>
    </Modal>
  );
}

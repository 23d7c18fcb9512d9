import { settings } from '@zenta/core';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { Modal } from '#app/DesignSystem';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useLocalLogout, useLogoutPage } from './useLogout';

const leadsToApp = (url: string) => url.startsWith(`https://${settings.DEEP_LINKING_DOMAIN}`);

export function ConfirmDisconnectModal() {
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
      <ConfirmOrCancel
        confirmLabel={texts.disconnect}
        cancelLabel={texts.cancel}
        onConfirm={() => afterLogoutPage(disconnect, leadsToApp)}
      />
    </Modal>
  );
}

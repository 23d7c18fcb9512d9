import type { VarnConnect } from '@zenta/core';
import {
  useModalNavigation,
  useSalesNavigation,
  useUserNavigation,
} from '../../../design-system/navigation';
import type { CheckMailParams, LoginParams } from '../../../routes';

/** Opens the way to log in that the e-mail check has named. */
export function useLoginOpener({ funnelType, fromInviteToConnect }: CheckMailParams) {
  const sales = useSalesNavigation();
  const user = useUserNavigation();
  const modals = useModalNavigation();
  const isInPurchase = fromInviteToConnect === true || fromInviteToConnect === 'true';

  const open = (params: LoginParams) =>
    isInPurchase
      ? sales.navigate('Login', { ...params, funnelType, fromInviteToConnect: true })
      : user.navigate('Login', params);

  return (email: string, result: VarnConnect.CheckConnectResult) => {
    const { isConnect, connectUrl: url, needCgu, needWarning } = result;
    // Terms to accept without the single sign-on mean that there is no account. The form says so.
    if (!isConnect) return needCgu ? undefined : open({ email });
    if (!url) return modals.navigate('FailedModal');

    const signOn = () => open({ email, funnelType, varnLoginPopupParams: { url, needCgu } });
    if (needWarning && !isInPurchase)
      modals.navigate('PravoxCompatibleModal', { handleButton: signOn });
    else signOn();
  };
}

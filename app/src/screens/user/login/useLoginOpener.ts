import { Store, type VarnConnect } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useModalNavigation, useSalesNavigation, useUserNavigation } from '#app/Hooks';
import type { CheckMailParams, LoginParams } from '#app/routes';

/** Opens the password form or the single sign-on, as the e-mail check says. */
export function useLoginOpener({ funnelType, fromInviteToConnect }: CheckMailParams) {
  const sales = useSalesNavigation();
  const user = useUserNavigation();
  const modals = useModalNavigation();
  const hasSale = !!useSelector(Store.Sale.selectors.bookingNumberSelector);
  // A link may claim it without a purchase, whose contact form would then lead nowhere.
  const isInPurchase = hasSale && [true, 'true'].includes(fromInviteToConnect ?? false);

  const open = (params: LoginParams) =>
    isInPurchase
      ? sales.navigate('Login', { ...params, funnelType, fromInviteToConnect: true })
      : user.navigate('Login', params);

  return (email: string, result: VarnConnect.CheckConnectResult) => {
    const { isConnect, connectUrl: url, needCgu, needWarning } = result;
    // `needCgu` without `isConnect` means that there is no account, which the form shows.
    if (!isConnect) return needCgu ? undefined : open({ email });
    if (!url) return modals.navigate('FailedModal');

    const signOn = () => open({ email, funnelType, varnLoginPopupParams: { url, needCgu } });
    if (needWarning && !isInPurchase)
      modals.navigate('PravoxCompatibleModal', { handleButton: signOn });
    else signOn();
  };
}

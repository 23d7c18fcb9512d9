import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';
import {
  useModalNavigation,
  useNavigationHelpers,
  useRootTabNavigation,
  useSalesNavigation,
} from '#app/Hooks';
import type { LoginParams } from '#app/routes';
import { pushMessaging } from '#app/tracking/push/pushMessaging';
import { trackAuthEvent } from '#app/tracking/trackAuthEvent';

/** The callback of a login. It may run after the screen that made it has unmounted. */
export function useAfterLogin({ fromInviteToConnect, funnelType }: LoginParams) {
  const modals = useModalNavigation();
  const sales = useSalesNavigation();
  const tabs = useRootTabNavigation();
  const { isOpen } = useNavigationHelpers();
  const migrateConnectUrl = useSelector(Store.VarnConnect.selectors.migrateConnectUrlSelector);

  return (result: CommonTypes.CompletionResult) => {
    if (hasFailed(result)) return;
    // A customer who has gone elsewhere meanwhile is not pulled back.
    const isWaiting = isOpen('User') || isOpen('Login');
    if (migrateConnectUrl)
      return isWaiting && modals.navigate('VarnConnectMigration', { migrateConnectUrl });

    pushMessaging.trackEvent('logged_in');
    trackAuthEvent({ event: 'login' });

    if (!isWaiting) return;
    if (fromInviteToConnect) sales.navigate('ContactForm', { funnelType });
    else tabs.navigate('MyAccount');
  };
}

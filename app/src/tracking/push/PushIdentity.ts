import { Store } from '@zenta/core';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fireAndForget } from '#app/phone/fireAndForget';
import { requestNotifications, sendBatchNotificationTags } from './notificationOptIn';
import { pushMessaging } from './pushMessaging';

export type PushIdentityHandle = { setIsReady(): void };

/** Keeps the push service's user in sync with the account and the notification preferences. */
export function PushIdentity({ ref }: { ref?: Ref<PushIdentityHandle> }) {
  const [isReady, setIsReady] = useState(false);
  useImperativeHandle(ref, () => ({ setIsReady: () => setIsReady(true) }), []);
  usePushUser();
  useOptInTags(isReady);
  return null;
}

function usePushUser() {
  const { selectors } = Store.User;
  const wasDisconnected = useSelector(selectors.wasDisconnectedSelector);
  const isAuthenticated = useSelector(selectors.isAuthenticatedSelector);
  const firstName = useSelector(selectors.userFirstNameSelector);
  const hashedEmail = useSelector(selectors.userHashedEmailSelector);

  useEffect(() => {
    if (wasDisconnected) pushMessaging.resetIdentifier();
  }, [wasDisconnected]);

  useEffect(() => {
    if (isAuthenticated && firstName && hashedEmail)
      pushMessaging.identifyUser(hashedEmail, firstName);
  }, [isAuthenticated, firstName, hashedEmail]);
}

function useOptInTags(isReady: boolean) {
  const { actions, selectors } = Store.Notification;
  const dispatch = useDispatch();
  const commercial = useSelector(selectors.hasCommercialNotificationSelector);
  const travel = useSelector(selectors.hasTravelNotificationSelector);
  const isFreshInstall = useSelector(selectors.isFreshInstallSelector);

  useEffect(() => {
    if (!isReady) return;
    let isOutdated = false;

    fireAndForget(async () => {
      const isAllowed = await requestNotifications();
      // The preferences changed meanwhile, and a newer permission request is running for them.
      if (isOutdated) return;

      if (!isAllowed) {
        sendBatchNotificationTags({ commercial: false, travel: false, dispatch });
      } else if (isFreshInstall) {
        sendBatchNotificationTags({ commercial: true, travel: true, dispatch });
        dispatch(actions.setIsFreshInstall(false));
      } else {
        sendBatchNotificationTags({ commercial, travel });
      }
      dispatch(actions.setHasGlobalNotificationEnabled(isAllowed));
    }, 'The notification permission could not be read');

    return () => void (isOutdated = true);
  }, [isReady, commercial, travel, isFreshInstall, actions, dispatch]);
}

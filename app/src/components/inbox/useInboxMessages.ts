import { useFocusEffect } from '@react-navigation/native';
import { type APITypes, Store, Utils } from '@zenta/core';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fireAndForget } from '#app/phone/fireAndForget';
import { push } from '#app/phone/notifications/push';
import type { InboxMessage } from '#app/phone/notifications/push.types';
import { isIOS } from '#app/phone/platform';

const { actions, selectors } = Store.NotificationInfo;

const SHOWN_FOR_MS = 30 * 24 * 60 * 60 * 1000;

function recentOf(messages: InboxMessage[]) {
  const oldest = Utils.clock.now().getTime() - SHOWN_FOR_MS;
  return messages
    .filter(({ date }) => Date.parse(date) > oldest)
    .sort((one, other) => Date.parse(other.date) - Date.parse(one.date));
}

const openInbox = (identity: APITypes.NotificationInfo) =>
  push.inbox({
    identifier: identity.customId,
    authenticationKey: identity[`inboxAuthenticationKey${isIOS ? 'Ios' : 'Android'}`],
  });

/**
 * The customer's push messages of the last 30 days, newest first. They are read again each time
 * the screen gains the focus, and a read that fails keeps those of the read before.
 */
export function useInboxMessages({ marksAsRead = false } = {}) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);
  const storedIdentity = useSelector(selectors.notificationInfoSelector);
  const identity = isLoggedIn && storedIdentity?.customId ? storedIdentity : undefined;
  const [read, setRead] = useState<{ owner: string; messages: InboxMessage[] }>();

  // Each response stores a new identity, which triggers the read below.
  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) dispatch(actions.fetchNotificationInfo());
    }, [dispatch, isLoggedIn]),
  );

  useEffect(() => {
    if (!identity) return;
    let isCurrent = true;

    fireAndForget(async () => {
      const inbox = await openInbox(identity);
      const { notifications } = await inbox.fetchNewNotifications();
      if (!isCurrent) return;
      setRead({ owner: identity.customId, messages: notifications });
      if (marksAsRead) await inbox.markAllAsRead();
    }, 'The inbox could not be read');

    return () => void (isCurrent = false);
  }, [identity, marksAsRead]);

  return read && read.owner === identity?.customId ? recentOf(read.messages) : [];
}

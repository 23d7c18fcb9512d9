import {
  Batch,
  BatchEventAttributes,
  BatchInbox,
  BatchMessaging,
  BatchProfile,
  BatchPush,
  type IInboxNotification,
} from '@batch.com/react-native-plugin';
import { fireAndForget } from '#app/phone/fireAndForget';
import type { InboxMessage, PushEventData, PushSdk } from './push.types';

const OPT_IN_TAGS = 'thematique_optin';

const quietly = (call: () => unknown) => fireAndForget(call, 'Push messaging failed');

export const push: PushSdk = {
  refreshToken: () => BatchPush.refreshToken(),
  setInAppFonts: families => quietly(() => BatchMessaging.setFontOverride(...families)),

  // The service no longer takes an attribution identifier.
  saveUser({ identifier, firstname, addTag, removeTag }) {
    if (identifier !== undefined) BatchProfile.identify(identifier);

    const editor = BatchProfile.editor();
    if (firstname !== undefined) editor.setAttribute('firstname', firstname);
    if (addTag) editor.addToArray(OPT_IN_TAGS, addTag);
    if (removeTag) editor.removeFromArray(OPT_IN_TAGS, removeTag);
    editor.save();
  },

  trackEvent: (name, _label, data) =>
    quietly(() => BatchProfile.trackEvent(name, data && attributesOf(data))),

  leaveDoNotDisturb: () => quietly(() => BatchMessaging.setNotDisturbed(false)),
  showWaitingMessage: () => quietly(() => BatchMessaging.showPendingMessage()),
  initialLink: () => BatchPush.getInitialURL(),

  async inbox(user) {
    const fetcher = await BatchInbox.getFetcher({ user });
    return {
      async fetchNewNotifications() {
        const { notifications } = await fetcher.fetchNewNotifications();
        return { notifications: notifications.map(messageOf) };
      },
      markAllAsRead: () => fetcher.markAllNotificationsAsRead(),
    };
  },

  showDebugView: () => Batch.showDebugView(),
};

/** The service refuses a whole event for one empty text or list. */
function attributesOf({ attributes, tags }: PushEventData) {
  const event = new BatchEventAttributes();
  for (const [name, value] of Object.entries(attributes)) {
    if (typeof value === 'number' || typeof value === 'boolean') event.put(name, value);
    else if (value) event.put(name, String(value));
  }
  if (tags.length > 0) event.put('$tags', tags);
  return event;
}

const messageOf = (notification: IInboxNotification): InboxMessage => ({
  identifier: notification.identifier,
  title: notification.title,
  body: notification.body ?? '',
  date: new Date(notification.date).toISOString(),
  isUnread: notification.isUnread,
  payload: { ...Object(notification.payload) },
});

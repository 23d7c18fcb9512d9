import type { Dispatch } from '@reduxjs/toolkit';
import { Store } from '@zenta/core';
import { notificationPermission } from '#app/phone/notifications/notificationPermission';
import { pushMessaging } from './pushMessaging';

let asked: Promise<unknown> | undefined;

/** Whether notifications are allowed. The first call lets the system ask the traveller. */
export async function requestNotifications() {
  // Only once: the permission is read again whenever the app comes back to the front, also from
  // Android's prompt, which would open the next one.
  asked ??= notificationPermission.ask().catch(() => {});
  await asked;
  return notificationPermission.checkNotificationStatus();
}

function setTag(tag: string, isWanted: boolean) {
  if (isWanted) pushMessaging.addThematiqueOptinTag(tag);
  else pushMessaging.removeThematiqueOptinTag(tag);
}

type Wishes = { commercial: boolean; travel: boolean; dispatch?: Dispatch };

/** With `dispatch`, the two preferences are also saved in the store. */
export function sendBatchNotificationTags({ commercial, travel, dispatch }: Wishes) {
  setTag('marketing', commercial);
  setTag('IV', travel);
  dispatch?.(Store.Notification.actions.setHasCommercialNotification(commercial));
  dispatch?.(Store.Notification.actions.setHasTravelNotification(travel));
}

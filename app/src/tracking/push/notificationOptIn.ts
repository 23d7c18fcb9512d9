import type { Dispatch } from '@reduxjs/toolkit';
import { Store } from '@zenta/core';
import { notificationPermission } from '#app/phone/notifications/notificationPermission';
import { isIOS } from '#app/phone/platform';
import { pushMessaging } from './pushMessaging';

/** Whether notifications are allowed. Only iOS shows a prompt, and only the first time. */
export async function requestNotifications() {
  if (!isIOS) return notificationPermission.checkNotificationStatus();
  return (await notificationPermission.ask()).status === 'granted';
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

import type { NotificationInfo } from '../../api/records';
import { createActionWithCallback, createResultAction } from '../actions';

export const fetchNotificationInfo =
  createActionWithCallback<NotificationInfo>()('notification-info/fetch');
export const fetchedNotificationInfo = createResultAction<NotificationInfo>(
  'notification-info/fetched',
);

export type NotificationPermission = {
  /** The system asks the traveller, unless they have refused before. Android does so from 13 on. */
  ask(): Promise<unknown>;
  /** Whether notifications are allowed. Shows no prompt. */
  checkNotificationStatus(): Promise<boolean>;
};

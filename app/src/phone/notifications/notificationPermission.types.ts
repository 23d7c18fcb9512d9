export type NotificationPermission = {
  /** iOS: alert, sound and badge. The status is "granted", or another text. */
  ask(): Promise<{ status: string }>;
  /** Android. Shows no prompt. */
  checkNotificationStatus(): Promise<boolean>;
};

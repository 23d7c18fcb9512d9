export type DeviceInfo = {
  appVersion(): string;
  buildNumber(): string;
  brand(): string;
  modelId(): string;
  systemVersion(): string;
  hasNotch(): boolean;
  /** Language tags, the most wanted first. */
  preferredLocales(): [string, ...string[]];
  userAgent(): Promise<string>;
  advertising(): Promise<{ id: string; isTrackingLimited: boolean }>;
};

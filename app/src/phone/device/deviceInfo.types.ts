export type DeviceInfo = {
  appVersion(): string;
  buildNumber(): string;
  brand(): string;
  modelId(): string;
  systemVersion(): string;
  hasNotch(): boolean;
  /** Language tags, in order of preference. */
  preferredLocales(): [string, ...string[]];
  userAgent(): Promise<string>;
  advertising(): Promise<{ id: string; isTrackingLimited: boolean }>;
};

/** No choice, refused, given. */
export type ConsentStatus = -1 | 0 | 1;

export type Consent = {
  start(cdn: string, appId: string, language: string): Promise<void>;
  shouldShowBanner(): Promise<boolean>;
  /** iOS, before the banner. */
  showTrackingPermission(): Promise<void>;
  /** iOS: "authorized", or another text. */
  trackingStatus(): Promise<string>;
  showBanner(): void;
  /** Registers the categories whose changes are reported. */
  broadcast(categories: readonly string[]): void;
  /** The listener stays for the whole run. */
  onChange(category: string, listener: (status: ConsentStatus) => void): void;
  storedStatus(category: string): Promise<ConsentStatus>;
  /** Passes the choice to a web page. May be empty. */
  webViewScript(): Promise<string>;
};

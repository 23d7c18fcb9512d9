export type Cookies = {
  /** Those without an expiry. */
  removeSessionCookies(): Promise<void>;
  removeAll(addresses: string[]): Promise<void>;
};

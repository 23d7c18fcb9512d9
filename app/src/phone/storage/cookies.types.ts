export type PageRequest = { method: string; headers: Record<string, string>; body: string };

export type Cookies = {
  /** Those without an expiry. */
  removeSessionCookies(): Promise<void>;
  removeAll(addresses: string[]): Promise<void>;
  /** Sends a request with the cookies of the web view. On iOS those of `fetch` are others. */
  fetchAsPage(address: string, request: PageRequest): Promise<Response>;
};

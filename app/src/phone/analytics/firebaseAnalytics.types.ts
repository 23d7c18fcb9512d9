export type FirebaseAnalytics = {
  /** Off until the app switches it on; the phone remembers it from run to run. */
  setCollection(on: boolean): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  setUserId(id: string): Promise<void>;
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
};

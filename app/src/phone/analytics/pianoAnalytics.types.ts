export type PianoEvent = { name: string; data?: Record<string, unknown> };

/** The service forgets all of this between runs. */
export type PianoAnalytics = {
  configure(site: string, collectionDomain: string): void;
  /** "exempt" drops all events but page displays and clicks. */
  setPrivacyMode(mode: 'exempt' | 'optin'): void;
  /** Sent with every later event. */
  setPersistentProperty(name: string, value: string | number): void;
  setVisitorId(id: string): void;
  sendEvents(events: PianoEvent[]): Promise<void>;
};

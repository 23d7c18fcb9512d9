export type PushUserChange = {
  identifier?: string | null;
  firstname?: string;
  attributionIdentifier?: string | null;
  /** Applies to the collection "thematique_optin", as does `removeTag`. */
  addTag?: string;
  removeTag?: string;
};

export type PushEventData = { attributes: Record<string, unknown>; tags: string[] };

export type InboxMessage = {
  identifier: string;
  title?: string;
  body: string;
  /** ISO 8601. */
  date: string;
  isUnread: boolean;
  /** The link is `payload["com.batch"].l`, where that is a text. */
  payload: Record<string, unknown>;
};

export type Inbox = {
  fetchNewNotifications(): Promise<{ notifications: InboxMessage[] }>;
  markAllAsRead(): Promise<void>;
};

export type PushSdk = {
  /** At each start. Without it an iPhone has no token, and no message reaches it. */
  refreshToken(): void;
  setInAppFonts(families: readonly string[]): void;
  saveUser(change: PushUserChange): void;
  /** Missing where the service has no event facility. */
  trackEvent?: (name: string, label?: '', data?: PushEventData) => void;
  leaveDoNotDisturb(): void;
  showWaitingMessage(): void;
  /** The link that started the app. */
  initialLink(): Promise<string | null>;
  inbox(user: { identifier: string; authenticationKey: string }): Promise<Inbox>;
  showDebugView(): void;
};

export type Links = {
  canOpen(url: string): Promise<boolean>;
  /** In the browser, the store, a PDF viewer or the mail application. May reject. */
  open(url: string): Promise<void>;
  /** In the browser even if it is a link to the app. May reject. */
  openInBrowser(url: string): Promise<void>;
  /** A link that reaches the app while it runs. */
  onLink(listener: (url: string) => void): () => void;
  openAppSettings(): Promise<void>;
};

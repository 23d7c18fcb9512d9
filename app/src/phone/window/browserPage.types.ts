/** The page that holds the app in a browser. On a phone there is none, and these do nothing. */
export type BrowserPage = {
  /**
   * The path and query that the page was opened with. They are then removed from the address bar.
   */
  takePath(): string | undefined;
  /** Tells a screen reader how to pronounce the page. */
  setLanguage(tag: string): void;
  /** Makes the browser's back button act as the back key, until a press is not handled. */
  holdBackButton(): void;
  /** Handles a press of the back key that no screen has consumed. */
  onUnhandledBack(handler: () => boolean): () => void;
};

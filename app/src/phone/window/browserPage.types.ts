/** The page that holds the app in a browser. On a phone there is none, and these do nothing. */
export type BrowserPage = {
  /** The path and query that the page was opened at, which then leave the address bar. */
  takePath(): string | undefined;
  /** Tells a screen reader how to pronounce the page. */
  setLanguage(tag: string): void;
  /** From now on the browser's back button is the back key, until a press that nobody answers. */
  holdBackButton(): void;
  /** Answers a press of the back key that no screen has consumed. */
  onUnansweredBack(handler: () => boolean): () => void;
};

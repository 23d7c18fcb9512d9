export type ScreenReader = {
  isEnabled(): Promise<boolean>;
  onChange(listener: (isEnabled: boolean) => void): () => void;
  /** Takes a ref's value. Does nothing if it has no native node. */
  focus(element: object): void;
  announce(text: string): void;
  /** Returns the function that cancels the task. */
  afterInteractions(task: () => void): () => void;
};

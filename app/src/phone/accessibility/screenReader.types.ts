export type ScreenReader = {
  isEnabled(): Promise<boolean>;
  onChange(listener: (isEnabled: boolean) => void): () => void;
  /** Takes what a reference points to. Nothing happens when that has no native node. */
  focus(element: object): void;
  announce(text: string): void;
  /** Gives the function that cancels the task. */
  afterInteractions(task: () => void): () => void;
};

export type KeyboardChange = 'willShow' | 'shown' | 'hidden';

export type SystemBars = {
  /** Android, with dark buttons. */
  setNavigationBar(colour: string): void;
  /** Android. For a window of its own, which `AboveNavigationBar` does not reach. */
  navigationBarHeight(): number;
  onKeyboard(listener: (change: KeyboardChange) => void): () => void;
  dismissKeyboard(): void;
  /** Android. The newest handler is asked first, and true consumes the press. */
  onBackKey(handler: () => boolean): () => void;
};

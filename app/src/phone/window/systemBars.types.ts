export type KeyboardChange = 'willShow' | 'shown' | 'hidden';

export type SystemBars = {
  /** Android, with dark buttons. A system that draws edge to edge ignores the colour. */
  setNavigationBar(colour: string): void;
  statusBarHeight(): number;
  onKeyboard(listener: (change: KeyboardChange) => void): () => void;
  dismissKeyboard(): void;
  /** Android. The newest handler is asked first, and true consumes the press. */
  onBackKey(handler: () => boolean): () => void;
};

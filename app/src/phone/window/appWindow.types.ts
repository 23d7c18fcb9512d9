export type AppStateName = 'active' | 'inactive' | 'background';

export type WindowSize = { width: number; height: number };

export type AppWindow = {
  /** The size right now. A component that must follow it uses `useWindowSize`. */
  size(): WindowSize;
  /** By how much the theme must enlarge texts. A phone does that by itself. */
  themeTextScale(): number;
  appState(): AppStateName;
  onAppState(listener: (state: AppStateName) => void): () => void;
  /** Before the first render, or the system hides its splash by itself. */
  holdBootSplash(): void;
  hideBootSplash(): void;
};

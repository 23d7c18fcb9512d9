export type AppStateName = 'active' | 'inactive' | 'background';

export type AppWindow = {
  /** The size right now. A component that must follow it uses `useWindowDimensions`. */
  size(): { width: number; height: number };
  appState(): AppStateName;
  onAppState(listener: (state: AppStateName) => void): () => void;
  /** Before the first render, or the system hides its splash by itself. */
  holdBootSplash(): void;
  hideBootSplash(): void;
};

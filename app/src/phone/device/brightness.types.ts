export type Brightness = {
  /** Makes the screen as bright as it can be. Returns the function that undoes it. */
  maximise(): Promise<() => Promise<void>>;
};

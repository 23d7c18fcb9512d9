export type Sharing = {
  /** Opens the share sheet. May reject, also when the sheet is just closed. */
  share(message: string): Promise<void>;
};

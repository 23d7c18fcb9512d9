export type Random = {
  /** Fit for a key. May reject. */
  bytes(count: number): Promise<Uint8Array>;
  /** Version 4. */
  uuid(): string;
};

export type Random = {
  /** Cryptographically secure. May reject. */
  bytes(count: number): Promise<Uint8Array>;
  /** Version 4. */
  uuid(): string;
};

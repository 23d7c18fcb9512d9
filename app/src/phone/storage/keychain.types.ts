/** One secret. Both calls may reject. */
export type Keychain = { get(): Promise<string | null>; set(secret: string): Promise<void> };

/** AES-GCM. What is sealed is the Base64 of nonce, encrypted text and tag. */
export type Cipher = (keyBase64: string) => Promise<{
  encrypt(text: string): Promise<string>;
  /** Rejects what another key sealed, and what was changed since. */
  decrypt(sealed: string): Promise<string>;
}>;

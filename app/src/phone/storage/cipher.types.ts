/** AES-GCM. The encrypted form is the Base64 of nonce, ciphertext and tag. */
export type Cipher = (keyBase64: string) => Promise<{
  encrypt(text: string): Promise<string>;
  /** Rejects data that another key encrypted, or that was modified. */
  decrypt(sealed: string): Promise<string>;
}>;

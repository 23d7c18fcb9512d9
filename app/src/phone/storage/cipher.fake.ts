import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { Cipher } from './cipher.types';

const NONCE_BYTES = 12;
const TAG_BYTES = 16;

/** The browser's cipher resolves from another thread, which fake timers do not wait for. */
export const cipher: Cipher = async keyBase64 => {
  const key = Buffer.from(keyBase64, 'base64');

  return {
    async encrypt(text) {
      const nonce = randomBytes(NONCE_BYTES);
      const aes = createCipheriv('aes-256-gcm', key, nonce);
      return Buffer.concat([nonce, aes.update(text), aes.final(), aes.getAuthTag()]).toString(
        'base64',
      );
    },

    async decrypt(sealed) {
      const bytes = Buffer.from(sealed, 'base64');
      const aes = createDecipheriv('aes-256-gcm', key, bytes.subarray(0, NONCE_BYTES));
      aes.setAuthTag(bytes.subarray(-TAG_BYTES));
      const body = bytes.subarray(NONCE_BYTES, -TAG_BYTES);
      return Buffer.concat([aes.update(body), aes.final()]).toString();
    },
  };
};

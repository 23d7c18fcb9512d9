import type { Cipher } from './cipher.types';

const name = 'AES-GCM';
const NONCE_BYTES = 12;
const ARGUMENTS_PER_CALL = 0x2000;

/** A browser has this cipher only on https and on "localhost". */
export const cipher: Cipher = async keyBase64 => {
  const key = await crypto.subtle.importKey('raw', bytesOf(keyBase64), name, false, [
    'encrypt',
    'decrypt',
  ]);

  return {
    async encrypt(text) {
      const iv = crypto.getRandomValues(new Uint8Array(NONCE_BYTES));
      const body = await crypto.subtle.encrypt({ name, iv }, key, new TextEncoder().encode(text));
      return btoa(binaryOf(iv) + binaryOf(new Uint8Array(body)));
    },

    async decrypt(sealed) {
      const bytes = bytesOf(sealed);
      const iv = bytes.subarray(0, NONCE_BYTES);
      const text = await crypto.subtle.decrypt({ name, iv }, key, bytes.subarray(NONCE_BYTES));
      return new TextDecoder().decode(text);
    },
  };
};

function bytesOf(base64: string) {
  const binary = atob(base64);
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < bytes.length; index++) bytes[index] = binary.charCodeAt(index);
  return bytes;
}

function binaryOf(bytes: Uint8Array) {
  let binary = '';
  for (let start = 0; start < bytes.length; start += ARGUMENTS_PER_CALL) {
    const piece = bytes.subarray(start, start + ARGUMENTS_PER_CALL);
    binary += Reflect.apply(String.fromCharCode, null, piece);
  }
  return binary;
}

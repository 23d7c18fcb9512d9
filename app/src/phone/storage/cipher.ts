import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import type { Cipher } from './cipher.types';

/** The 12 bytes of the nonce fill whole Base64 characters, so the text can be cut after them. */
const NONCE_CHARACTERS = 16;
const TAG_BYTES = 16;

export const cipher: Cipher = async keyBase64 => {
  const key = await AESEncryptionKey.import(keyBase64, 'base64');

  return {
    encrypt: async text =>
      (await aesEncryptAsync(new TextEncoder().encode(text), key)).combined('base64'),

    async decrypt(sealed) {
      // On Android `fromCombined` takes no Base64, and decoding it in script is slow.
      const nonce = sealed.slice(0, NONCE_CHARACTERS);
      const data = AESSealedData.fromParts(nonce, sealed.slice(NONCE_CHARACTERS), TAG_BYTES);
      const bytes = await aesDecryptAsync(data, key);

      // Android 7 and 8 return their whole buffer, which ends in zero bytes.
      const length = data.combinedSize - data.ivSize - data.tagSize;
      return new TextDecoder().decode(bytes.subarray(0, length));
    },
  };
};

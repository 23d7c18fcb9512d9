import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import { bytesOf } from './bytesOf';
import type { Cipher } from './cipher.types';

export const cipher: Cipher = async keyBase64 => {
  const key = await AESEncryptionKey.import(keyBase64, 'base64');

  return {
    encrypt: async text =>
      (await aesEncryptAsync(new TextEncoder().encode(text), key)).combined('base64'),

    async decrypt(sealed) {
      // Its type allows Base64 too, but on Android it takes bytes only.
      const data = AESSealedData.fromCombined(bytesOf(sealed));
      return new TextDecoder().decode(await aesDecryptAsync(data, key));
    },
  };
};

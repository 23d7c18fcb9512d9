import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import type { Cipher } from './cipher.types';

export const cipher: Cipher = async keyBase64 => {
  const key = await AESEncryptionKey.import(keyBase64, 'base64');

  return {
    encrypt: async text =>
      (await aesEncryptAsync(new TextEncoder().encode(text), key)).combined('base64'),
    decrypt: async sealed =>
      new TextDecoder().decode(await aesDecryptAsync(AESSealedData.fromCombined(sealed), key)),
  };
};

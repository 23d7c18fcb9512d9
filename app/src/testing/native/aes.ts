import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import { Platform } from 'react-native';

const ALGORITHM = 'aes-256-gcm';

class EncryptionKey {
  static import = async (key: string, encoding: BufferEncoding) => Buffer.from(key, encoding);
}

class SealedData {
  readonly combinedSize: number;
  readonly ivSize: number;

  constructor(
    readonly nonce: Buffer,
    readonly bodyWithTag: Buffer,
    readonly tagSize = 16,
  ) {
    this.ivSize = nonce.length;
    this.combinedSize = nonce.length + bodyWithTag.length;
  }

  static fromParts = (nonce: string, bodyWithTag: string, tagSize?: number) =>
    new SealedData(Buffer.from(nonce, 'base64'), Buffer.from(bodyWithTag, 'base64'), tagSize);

  async combined(encoding: BufferEncoding) {
    return Buffer.concat([this.nonce, this.bodyWithTag]).toString(encoding);
  }
}

/** The native cipher. On Android it is that of versions 7 and 8, which pads what it decrypts. */
export const aes = {
  EncryptionKey,
  SealedData,

  async encryptAsync(bytes: Uint8Array, key: Buffer) {
    const nonce = randomBytes(12);
    const cipher = createCipheriv(ALGORITHM, key, nonce);
    const parts = [cipher.update(bytes), cipher.final(), cipher.getAuthTag()];
    return new SealedData(nonce, Buffer.concat(parts));
  },

  async decryptAsync({ nonce, bodyWithTag, tagSize }: SealedData, key: Buffer) {
    const cipher = createDecipheriv(ALGORITHM, key, nonce);
    cipher.setAuthTag(bodyWithTag.subarray(-tagSize));
    const body = cipher.update(bodyWithTag.subarray(0, -tagSize));
    const padding = Buffer.alloc(Platform.OS === 'android' ? tagSize : 0);
    return new Uint8Array(Buffer.concat([body, cipher.final(), padding]));
  },
};

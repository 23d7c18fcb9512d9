// Identifiers for analytics, in lowercase hexadecimal digits. None of them protects a secret.
import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

const NO_KEY = new Uint8Array();

export const md5Hex = (text: string) => bytesToHex(md5(utf8ToBytes(text)));
export const sha256Hex = (text: string) => bytesToHex(sha256(utf8ToBytes(text)));
export const keylessHmacHex = (text: string) => bytesToHex(hmac(sha256, NO_KEY, utf8ToBytes(text)));

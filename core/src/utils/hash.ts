import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { settings } from '#core/settings';

const FIREBASE_USER_PROPERTY_MAX_CHAR = 36;

/** The pseudonym of an e-mail address: the same on every device and in every outside service. */
export function hash(email?: string | null) {
  const key = utf8ToBytes(settings.EMAIL_HASH_KEY);
  const digest = hmac(sha256, key, utf8ToBytes(email?.toLowerCase() ?? ''));
  return btoa(String.fromCharCode(...digest)).slice(0, FIREBASE_USER_PROPERTY_MAX_CHAR);
}

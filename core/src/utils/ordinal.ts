import { getCurrentLocale } from '#core/i18n/locale';

const ENGLISH_BY_LAST_DIGIT = ['other', 'one', 'two', 'few'] as const;

/** Which suffix of `common.ordinal` the number takes. */
export function ordinal(rank: number) {
  if (getCurrentLocale() !== 'en-GB') return rank === 1 ? 'one' : 'other';

  const isTeen = Math.floor(rank / 10) % 10 === 1;
  return isTeen ? 'other' : (ENGLISH_BY_LAST_DIGIT[rank % 10] ?? 'other');
}

import type { i18nTypes } from '@zenta/core';

export type Punctuality = {
  /** In minutes. */
  delay?: number;
  when?: 'departure' | 'arrival';
  blocked?: boolean;
  isCorrespondanceDelayed?: boolean;
  hasIntermediaryDisruption?: boolean;
  messageTitle?: string;
  message?: string;
};

const LOOKS = {
  blocked: { badgeType: 'error', icon: 'alert16' },
  disrupted: { badgeType: 'warning', icon: 'alert16' },
  delayed: { badgeType: 'warning', icon: 'time24' },
  onTime: { badgeType: 'success', icon: 'happy48' },
} as const;

export function infoNoticeModel(punctuality: Punctuality, t: i18nTypes.Translate) {
  const { isCorrespondanceDelayed, hasIntermediaryDisruption, delay, blocked } = punctuality;
  const isDelayed = !!isCorrespondanceDelayed || !!delay;
  const isBlocked = !!blocked && !isCorrespondanceDelayed;

  const state =
    (isBlocked && 'blocked') ||
    (hasIntermediaryDisruption && 'disrupted') ||
    (isDelayed && 'delayed') ||
    'onTime';

  const { title, message } = isCorrespondanceDelayed
    ? t('journeySearch.nextDepartureTripCard.serviceInfo.correspondanceDelayed')
    : { title: titleOf(punctuality, t), message: punctuality.message };

  return { ...LOOKS[state], title, message, isOnTime: !isDelayed && !isBlocked };
}

function titleOf(punctuality: Punctuality, t: i18nTypes.Translate) {
  const { messageTitle, delay, when = 'generic', blocked } = punctuality;
  const texts = 'journeySearch.nextDepartureTripCard.serviceInfo';

  if (messageTitle) return messageTitle;
  if (delay) return t(`${texts}.delay.${when}`, { delay });
  return t(`${texts}.${blocked ? 'blocked' : 'onTime'}`);
}

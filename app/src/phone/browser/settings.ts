import type { InboxMessage } from '#app/phone/notifications/push.types';
import type { PlatformName } from '#app/phone/platform.types';

/** The simulated phone's settings, and how its services respond. */
export type PhoneSettings = {
  platform: PlatformName;
  appVersion: string;
  buildNumber: string;
  brand: string;
  modelId: string;
  systemVersion: string;
  hasNotch: boolean;
  /** A language tag; left empty, the browser's own languages count. */
  locale: string;
  advertising: 'allowed' | 'limited' | 'failing';
  screenReader: boolean;
  highContrast: boolean;
  textSize: '100 %' | '130 %' | '200 %';
  reducedMotion: boolean;
  canOpen: boolean;
  /** From 0 to 1. */
  brightness: number;
  wallet: 'addsAll' | 'addsNone' | 'failing' | 'cannotAdd';
  /** A missing item is there again once a new one was written. */
  keychain: 'working' | 'missing' | 'unreadable' | 'unwritable';
  cardTokeniser: 'working' | 'tokenless' | 'failing';
  consentStart: 'working' | 'offline' | 'failing';
  /** The categories that the traveller agreed to; null while there is no choice. */
  consentGiven: string[] | null;
  trackingStatus: 'authorized' | 'denied' | 'restricted' | 'notDetermined';
  notifications: boolean;
  inbox: InboxMessage[];
  inboxFails: boolean;
  recaptcha: 'working' | 'failing' | 'silent' | 'late';
  /** The phone's position, or why it is unavailable. */
  location: 'Paris' | 'Lyon' | 'Brest' | 'refused' | 'timeout';
};

export const DEFAULT_SETTINGS: PhoneSettings = {
  platform: 'web',
  appVersion: '1.0.0',
  buildNumber: '1',
  brand: 'Browser',
  modelId: 'browser',
  systemVersion: '1',
  hasNotch: false,
  locale: '',
  advertising: 'allowed',
  screenReader: false,
  highContrast: false,
  textSize: '100 %',
  reducedMotion: false,
  canOpen: true,
  brightness: 0.5,
  wallet: 'addsAll',
  keychain: 'working',
  cardTokeniser: 'working',
  consentStart: 'working',
  consentGiven: null,
  trackingStatus: 'authorized',
  notifications: false,
  inbox: [],
  inboxFails: false,
  recaptcha: 'working',
  location: 'Paris',
};

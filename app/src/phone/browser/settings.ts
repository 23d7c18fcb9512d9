import type { PlatformName } from '../platform.types';

/** What the phone is like, and how its services answer. */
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
  reducedMotion: boolean;
  canOpen: boolean;
  /** A missing item is there again once a new one was written. */
  keychain: 'working' | 'missing' | 'unreadable' | 'unwritable';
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
  reducedMotion: false,
  canOpen: true,
  keychain: 'working',
};

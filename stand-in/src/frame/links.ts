import type { Language } from './operation';
import type { World } from './world';

/** An address that opens the app. */
export const deepLink = ({ settings }: World, path: string, query?: Record<string, string>) =>
  `https://${settings.deepLinkDomain}${path}${query ? `?${new URLSearchParams(query)}` : ''}`;

export const screenPath = (language: Language, path: string) =>
  `/${language === 'en' ? 'en-GB' : 'fr-FR'}${path}`;

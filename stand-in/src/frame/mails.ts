import { parisInstant } from './calendar';
import { deepLink, screenPath } from './links';
import type { Language, Words } from './operation';
import type { World } from './world';

export interface Mail {
  to: string;
  subject: string;
  link: string;
  code?: string;
  time: string;
}

export interface Message {
  subject: Words;
  /** The path of the screen that its link opens. */
  path: string;
  query: Record<string, string>;
  code?: string;
}

export function sendMail(
  world: World,
  { email, language }: { email: string; language: Language },
  { subject: [french, english], path, query, code }: Message,
) {
  world.state.mails.unshift({
    to: email,
    subject: language === 'en' ? english : french,
    link: deepLink(world, screenPath(language, path), query),
    code,
    time: parisInstant(world.now),
  });
}

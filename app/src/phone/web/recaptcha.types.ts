import type { Ref } from 'react';

export type RecaptchaHandle = { requestToken(): void };

export type RecaptchaProps = {
  ref: Ref<RecaptchaHandle>;
  siteKey: string;
  /** The address for which the key was made. */
  domain: string;
  action: 'app_signup';
  /** Comes at any time, or never. An empty token means that the check has failed. */
  onToken(token: string): void;
};

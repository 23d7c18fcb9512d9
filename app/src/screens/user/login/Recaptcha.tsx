import { settings } from '@zenta/core';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { RecaptchaCheck } from '#app/phone/web/recaptcha';
import type { RecaptchaHandle } from '#app/phone/web/recaptcha.types';
import { createTokenRequests, type OnToken } from './tokenRequests';

export type RecaptchaRef = { getToken(callback: OnToken): void };

/** An invisible check, whose token shows the back end that the user is not a script. */
export function Recaptcha({ ref }: { ref: Ref<RecaptchaRef> }) {
  const check = useRef<RecaptchaHandle>(null);
  const [requests] = useState(createTokenRequests);
  useEffect(() => requests.abandon, [requests]);

  useImperativeHandle(ref, () => ({
    getToken(callback) {
      requests.add(callback);
      check.current?.requestToken();
    },
  }));

  return (
    <RecaptchaCheck
      ref={check}
      action="app_signup"
      siteKey={settings.RECAPTCHA_SITE_KEY}
      domain={settings.RECAPTCHA_WEBSITE}
      onToken={requests.resolve}
    />
  );
}

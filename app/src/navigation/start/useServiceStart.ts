import { useRef, useState } from 'react';
import { useIntl } from '#app/intl';
import { fireAndForget } from '#app/phone/fireAndForget';
import {
  initAdjust,
  initFirebase,
  initOneTrust,
  initPianoAnalytics,
} from '#app/tracking/initServices';
import type { PushIdentityHandle } from '#app/tracking/push/PushIdentity';
import { pushMessaging } from '#app/tracking/push/pushMessaging';

/**
 * Starts the consent service at once. The other services start on request, according to the
 * consent.
 */
export function useServiceStart() {
  const { shortLocale = '' } = useIntl();
  const [consentService] = useState(() => initOneTrust(shortLocale));
  const pushIdentity = useRef<PushIdentityHandle>(null);

  async function start() {
    const collectConsent = await consentService;
    const consent = await collectConsent();

    void initFirebase(consent);
    initAdjust(consent);
    initPianoAnalytics(consent);
    pushMessaging.init();
    pushMessaging.setIsReady();
    // Missing while the store is not ready. The permission is then asked in a later run.
    pushIdentity.current?.setIsReady();
  }

  return {
    pushIdentity,
    startServices: () => fireAndForget(start, 'Consent could not be read, so no service starts'),
  };
}

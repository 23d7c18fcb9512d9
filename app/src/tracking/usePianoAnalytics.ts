import { useEffect } from 'react';
import { pianoAnalytics } from '#app/phone/analytics/pianoAnalytics';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import { fireAndForget } from '#app/phone/fireAndForget';
import { useWindowSize } from '#app/phone/window/appWindow';
import { getOrCreateUUID } from './installationId';
import { setInitializationFlag, setPianoProperties } from './piano';
import { useTrackingContext } from './useTrackingContext';

async function setUserAgent() {
  setPianoProperties({ ch_ua: await deviceInfo.userAgent() });
  setInitializationFlag('userAgent');
}

async function setVisitorId() {
  pianoAnalytics.setVisitorId(await getOrCreateUUID());
  setInitializationFlag('visitorId');
}

/** Sends the device and its locale to Piano Analytics. */
export function usePianoAnalytics() {
  const { country, language, environment } = useTrackingContext();
  const { width, height } = useWindowSize();

  useEffect(() => {
    setPianoProperties({
      country,
      site_language: language,
      device_screen_width: Math.round(width),
      device_display_width: Math.round(width),
      device_screen_height: Math.round(height),
      device_display_height: Math.round(height),
      environment,
    });
  });

  useEffect(() => {
    fireAndForget(setUserAgent, 'Piano Analytics has no user agent');
    fireAndForget(setVisitorId, 'Piano Analytics has no visitor id');
  }, []);
}

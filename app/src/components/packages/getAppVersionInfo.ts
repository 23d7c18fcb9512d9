import { deviceInfo } from '#app/phone/device/deviceInfo';
import { platform } from '#app/phone/platform';

/** App and device in one line, sent with each new booking: "4.2.0 (812) | Apple iPhone14,2 ios 17.1". */
export function getAppVersionInfo() {
  try {
    const app = `${deviceInfo.appVersion()} (${deviceInfo.buildNumber()})`;
    const device = [deviceInfo.brand(), deviceInfo.modelId(), platform, deviceInfo.systemVersion()];
    return `${app} | ${device.join(' ')}`;
  } catch {
    return '';
  }
}

import { AccessibilityInfo } from 'react-native';
import { isIOS } from '#app/phone/platform';
import type { AccessibilityContrast } from './highContrast.types';

export const isHighContrastEnabled: AccessibilityContrast['isHighContrastEnabled'] = () =>
  isIOS
    ? AccessibilityInfo.isDarkerSystemColorsEnabled()
    : AccessibilityInfo.isHighTextContrastEnabled();

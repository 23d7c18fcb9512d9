import { AccessibilityInfo } from 'react-native';
import type { AccessibilityContrast } from './highContrast.types';
import { isIOS } from '../platform';

export const isHighContrastEnabled: AccessibilityContrast['isHighContrastEnabled'] = () =>
  isIOS
    ? AccessibilityInfo.isDarkerSystemColorsEnabled()
    : AccessibilityInfo.isHighTextContrastEnabled();

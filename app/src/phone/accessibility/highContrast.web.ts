import { phone } from '#app/phone/browser/phone';
import { prefers } from '#app/phone/browser/prefers';
import type { AccessibilityContrast } from './highContrast.types';

export const isHighContrastEnabled: AccessibilityContrast['isHighContrastEnabled'] = async () =>
  phone.settings.highContrast || prefers('contrast: more');

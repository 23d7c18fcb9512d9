import { phone } from '../browser/phone';
import { prefers } from '../browser/prefers';
import type { AccessibilityContrast } from './highContrast.types';

export const isHighContrastEnabled: AccessibilityContrast['isHighContrastEnabled'] = async () =>
  phone.settings.highContrast || prefers('contrast: more');

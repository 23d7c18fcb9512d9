import { AccessibilityInfo } from 'react-native';
import { afterInteractions } from '#app/phone/window/afterInteractions';
import { nativeNodeOf } from './nativeNode';
import type { ScreenReader } from './screenReader.types';

export const screenReader: ScreenReader = {
  isEnabled: () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false),

  onChange(listener) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    return () => subscription.remove();
  },

  focus(element) {
    const node = nativeNodeOf(element);
    if (node) AccessibilityInfo.setAccessibilityFocus(node);
  },

  announce: text => AccessibilityInfo.announceForAccessibility(text),
  afterInteractions,
};

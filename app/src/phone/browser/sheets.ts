// Loaded together, when the first of them is needed: the start script then holds nothing of them.
export { showApplePaySheet } from './applePaySheet';
export { showCalendarSheet } from './calendarSheet';
export { showConsentBanner } from './consentBanner';
export { openPanel } from './panel/openPanel';

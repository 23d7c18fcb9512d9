import { button } from '../element';
import { phone } from '../phone';
import type { PhoneSettings } from '../settings';
import { choiceOf, summaryOf, switchOf, textOf } from './controls';
import { heading, type PanelPart, row } from './page';

/** The app asks for the contrast when it comes back from the phone's settings. */
function comeBack() {
  phone.fire('appState', 'background');
  phone.fire('appState', 'active');
}

const consentText = ({ consentGiven }: PhoneSettings) =>
  `Consent: ${consentGiven ? consentGiven.join(', ') || 'all refused' : 'no choice yet'}`;

const inboxText = ({ inbox }: PhoneSettings) =>
  `Inbox: ${inbox.length} in all, ${inbox.filter(message => message.isUnread).length} unread`;

const brightnessText = ({ brightness }: PhoneSettings) =>
  `Brightness: ${Math.round(brightness * 100)} %`;

const section = (title: string): PanelPart => ({ content: [heading(title)] });

export function settingsPage(): PanelPart {
  const parts: PanelPart[] = [
    section('At once'),
    switchOf('screenReader', 'Screen reader'),
    switchOf('highContrast', 'High contrast', comeBack),
    switchOf('notifications', 'Notifications allowed'),
    switchOf('canOpen', 'Links can be opened'),
    choiceOf('location', 'Location', ['Paris', 'Lyon', 'Brest', 'refused', 'timeout']),
    choiceOf('wallet', 'Wallet', ['addsAll', 'addsNone', 'failing', 'cannotAdd']),
    summaryOf(brightnessText, 'Dim', { brightness: 0.2 }),
    choiceOf('recaptcha', 'reCAPTCHA', ['working', 'failing', 'silent', 'late']),
    switchOf('inboxFails', 'Inbox fails'),
    summaryOf(inboxText, 'Empty', { inbox: [] }),

    section('After a reload: the device'),
    choiceOf('platform', 'Platform', ['web', 'ios', 'android']),
    textOf('locale', 'Locale', navigator.language),
    choiceOf('textSize', 'Text size', ['100 %', '130 %', '200 %']),
    switchOf('reducedMotion', 'Reduced motion'),
    switchOf('hasNotch', 'Notch'),
    textOf('brand', 'Brand'),
    textOf('modelId', 'Model'),
    textOf('systemVersion', 'System version'),
    textOf('appVersion', 'App version'),
    textOf('buildNumber', 'Build number'),

    section('After a reload: the services'),
    choiceOf('keychain', 'Keychain', ['working', 'missing', 'unreadable', 'unwritable']),
    choiceOf('cardTokeniser', 'Card tokeniser', ['working', 'tokenless', 'failing']),
    choiceOf('consentStart', 'Consent service', ['working', 'offline', 'failing']),
    summaryOf(consentText, 'Ask again', { consentGiven: null }),
    choiceOf('trackingStatus', 'Tracking (iOS)', [
      'authorized',
      'denied',
      'restricted',
      'notDetermined',
    ]),
    choiceOf('advertising', 'Advertising id', ['allowed', 'limited', 'failing']),
    { content: [row(button('Reload', () => location.reload(), 'filled'))] },
  ];

  return {
    content: parts.flatMap(part => part.content),
    refresh: () => parts.forEach(part => part.refresh?.()),
  };
}

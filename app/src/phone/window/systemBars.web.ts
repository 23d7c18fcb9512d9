import { Keyboard } from 'react-native';
import { phone, recorded } from '#app/phone/browser/phone';
import type { SystemBars } from './systemBars.types';

// Long enough for the click that took the focus to end before anything moves under the pointer.
const KEYBOARD_HIDING_MS = 200;
// Ignores the fields of the phone panel.
const TEXT_FIELD = ':is(input, textarea):read-write:not(.phone-panel *)';

let isKeyboardShown = false;

function followFocus() {
  const isTyping = !!document.activeElement?.matches(TEXT_FIELD);
  if (isTyping === isKeyboardShown) return;

  isKeyboardShown = isTyping;
  if (isTyping) phone.fire('keyboard', 'willShow');
  phone.fire('keyboard', isTyping ? 'shown' : 'hidden');
}

// Unit tests have no document.
globalThis.document?.addEventListener('focusin', () => isKeyboardShown || followFocus());
globalThis.document?.addEventListener('focusout', () =>
  setTimeout(followFocus, KEYBOARD_HIDING_MS),
);

export const systemBars: SystemBars = {
  setNavigationBar: recorded('systemBars', 'setNavigationBar'),
  navigationBarHeight: () => 0,
  onKeyboard: listener => phone.on('keyboard', listener),
  dismissKeyboard: () => Keyboard.dismiss(),
  onBackKey: handler => phone.on('back', handler),
};

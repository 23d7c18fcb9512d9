import type { ApplePayResponse } from '#app/phone/payment/applePayModule.types';
import type { AppStateName } from '#app/phone/window/appWindow.types';
import type { KeyboardChange } from '#app/phone/window/systemBars.types';
import { kept } from './kept';
import { DEFAULT_SETTINGS, type PhoneSettings } from './settings';

export type PhoneCall = { service: string; call: string; args: unknown[]; time: number };

type PhoneEvents = {
  back: [];
  /** No screen has consumed the back key, so the navigation handles it. */
  unhandledBack: [];
  appState: [state: AppStateName];
  keyboard: [change: KeyboardChange];
  screenReader: [isEnabled: boolean];
  link: [url: string];
  applePayAccept: [response: ApplePayResponse];
  applePayDismiss: [];
  calendarClose: [error?: Error];
  /** The calls or the settings have changed. */
  change: [];
};
type PhoneEvent = keyof PhoneEvents;
type Listener<Event extends PhoneEvent> = (...value: PhoneEvents[Event]) => unknown;

const MAX_CALLS = 2000;
const keptSettings = kept<Partial<PhoneSettings>>('phone.settings');

/** The simulated phone that browsers and unit tests use. */
class PhoneStandIn {
  /** Oldest first. */
  calls: PhoneCall[] = [];
  settings: PhoneSettings = { ...DEFAULT_SETTINGS, ...keptSettings.read() };
  appState: AppStateName = 'active';

  /** Newest first. */
  private listeners: { [Event in PhoneEvent]: Listener<Event>[] } = {
    back: [],
    unhandledBack: [],
    appState: [state => (this.appState = state)],
    keyboard: [],
    screenReader: [screenReader => this.set({ screenReader })],
    link: [],
    applePayAccept: [],
    applePayDismiss: [],
    calendarClose: [],
    change: [],
  };

  set(change: Partial<PhoneSettings>) {
    this.settings = { ...this.settings, ...change };
    keptSettings.write({ ...keptSettings.read(), ...change });
    this.fire('change');
  }

  record(service: string, call: string, ...args: unknown[]) {
    this.calls.push({ service, call, args, time: Date.now() });
    if (this.calls.length > MAX_CALLS) this.calls.shift();
    this.fire('change');
  }

  clear() {
    this.calls = [];
    this.fire('change');
  }

  on<Event extends PhoneEvent>(event: Event, listener: Listener<Event>) {
    const listeners: Listener<Event>[] = this.listeners[event];
    listeners.unshift(listener);
    return () => {
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  }

  fire<Event extends PhoneEvent>(event: Event, ...value: PhoneEvents[Event]) {
    if (event === 'back') return void this.pressBack();
    const listeners: Listener<Event>[] = this.listeners[event];
    for (const listener of [...listeners].reverse()) listener(...value);
  }

  /** Reports each new value of one setting. */
  watch<Name extends keyof PhoneSettings>(
    name: Name,
    listener: (value: PhoneSettings[Name]) => void,
  ) {
    let last = this.settings[name];
    return this.on('change', () => {
      if (this.settings[name] !== last) listener((last = this.settings[name]));
    });
  }

  /** Returns whether any listener handled it. */
  pressBack() {
    return [...this.listeners.back, ...this.listeners.unhandledBack].some(handler => handler());
  }
}

declare global {
  interface Window {
    phone: PhoneStandIn;
  }
}

// One instance per page, even when its modules are reloaded.
export const phone = (window.phone ??= new PhoneStandIn());

/** A call that lands in `phone.calls` and has no other effect. */
export const recorded =
  (service: string, call: string) =>
  (...args: unknown[]) =>
    phone.record(service, call, ...args);

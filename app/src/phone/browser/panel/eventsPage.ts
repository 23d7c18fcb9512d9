import { settings } from '@zenta/core';
import { button, element } from '../element';
import { phone } from '../phone';
import { heading, type PanelPart, row } from './page';

const APP_STATES = ['active', 'inactive', 'background'] as const;
const KEYBOARD_CHANGES = ['willShow', 'shown', 'hidden'] as const;

const field = (label: string, value = '') =>
  element('input', { ariaLabel: label, placeholder: label, value });

function linkEvent() {
  const link = field(
    'Link',
    `https://${settings.DEEP_LINKING_DOMAIN}/fr/more/deep-link/notification`,
  );
  const open = button('Open in the app', () => phone.fire('link', link.value));
  return [heading('Link'), row(link, open)];
}

function inboxEvent() {
  const title = field('Title', 'Votre train part bientôt');
  const body = field('Text', 'L’embarquement commence voie 12.');
  const link = field('Link of the message');

  const deliver = () => {
    const message = {
      identifier: crypto.randomUUID(),
      title: title.value || undefined,
      body: body.value,
      date: new Date().toISOString(),
      isUnread: true,
      payload: link.value ? { 'com.batch': { l: link.value } } : {},
    };
    phone.set({ inbox: [message, ...phone.settings.inbox] });
  };

  return [
    heading('Push message'),
    row(title),
    row(body),
    row(link, button('Put in the inbox', deliver)),
  ];
}

export const eventsPage = (): PanelPart => ({
  content: [
    heading('Keys'),
    row(button('Back key', () => phone.fire('back'))),
    heading('App state'),
    row(...APP_STATES.map(state => button(state, () => phone.fire('appState', state)))),
    heading('Keyboard'),
    row(...KEYBOARD_CHANGES.map(change => button(change, () => phone.fire('keyboard', change)))),
    ...linkEvent(),
    ...inboxEvent(),
  ],
});

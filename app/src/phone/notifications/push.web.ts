import { phone, recorded } from '#app/phone/browser/phone';
import type { Inbox, PushSdk } from './push.types';

function messages() {
  if (phone.settings.inboxFails) throw new Error('The inbox cannot be reached');
  return phone.settings.inbox;
}

const inbox: Inbox = {
  fetchNewNotifications: async () => ({ notifications: messages() }),

  async markAllAsRead() {
    phone.record('push', 'markAllAsRead');
    phone.set({ inbox: messages().map(message => ({ ...message, isUnread: false })) });
  },
};

export const push: PushSdk = {
  refreshToken: recorded('push', 'refreshToken'),
  setInAppFonts: recorded('push', 'setInAppFonts'),
  saveUser: recorded('push', 'saveUser'),
  trackEvent: recorded('push', 'trackEvent'),
  leaveDoNotDisturb: recorded('push', 'leaveDoNotDisturb'),
  showWaitingMessage: recorded('push', 'showWaitingMessage'),
  // In a browser the starting link is the page's address, which the navigation reads itself.
  initialLink: async () => null,

  async inbox({ identifier }) {
    phone.record('push', 'inbox', { identifier });
    return inbox;
  },

  showDebugView: recorded('push', 'showDebugView'),
};

import type { accountModals as french } from '#core/i18n/fr/common/modal/accountModals';
import type { Translated } from '#core/i18n/translated';

export const accountModals: Translated<typeof french> = {
  varnConnect: {
    activateIdentifierTitle: 'Activate your Ravlid VARN account',
    description:
      'One account now works for ZENTA and every other VARN service. It takes just two steps:',
    step1: 'Confirm your email address',
    step2: 'Choose your password',
    info: 'Your bookings, favourites and vouchers will all still be there.',
    confirmLabel: 'Activate my account',
  },
  varnConnectCguApprovals: {
    title: 'Welcome to ZENTA',
    descriptions: [
      'This is the first time you have logged in to ZENTA with your Ravlid VARN account.',
      'To continue, set your preferences and accept our terms of use.',
    ],
    submit: 'Accept and continue',
  },
  pravoxCompatibleModal: {
    title: 'A new way to log in',
    paragraphs: [
      'Your ZENTA account is becoming a Ravlid VARN account, which works for every VARN service.',
      'Log in with your usual ZENTA password and we will guide you from there.',
      'You will keep your bookings and your details.',
    ],
    button: 'Log in',
  },
  expiry: {
    maintainUserSession: {
      description: 'For your security, we will log you out in a few minutes.',
      disconnect: 'Log out',
      rememberMe: 'Remember me',
      stayConnected: 'Stay logged in',
      title: 'Are you still there?',
    },
    refreshBooking: {
      cancel: 'Release my seats',
      description:
        'We can only hold your seats for a few more minutes.\nDo you need a little longer?',
      refresh: 'Keep my seats',
      title: 'Your booking is about to expire',
    },
    userSessionExpiry: {
      cancel: 'Back to home',
      description: 'For your security, we logged you out after a period of inactivity.',
      reconnect: 'Log in again',
      title: 'Your session has expired',
    },
  },
};

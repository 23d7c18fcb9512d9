import type { session as french } from '#core/i18n/fr/user/session';
import type { Translated } from '#core/i18n/translated';

export const session: Translated<typeof french> = {
  varnConnect: {
    check: 'Continue',
    mailNotFound: 'This email address does not exist, please create an account',
    mailZentaExist: 'This email address already exists. Please log into your ZENTA account',
    mailConnectExist: 'This email address is already associated with a Ravlid VARN account. ',
    mailConnectExistLink: 'Please login',
    loginLink: 'Log in with Ravlid VARN',
    unavailable:
      'Due to a technical problem, the connection to your account is temporarily unavailable, please try again later. Ticket purchase is still available without a customer account, as well as access to your bookings via the "my reservations / my tickets" section.',
  },
  login: {
    cta: 'Log in',
    forgotPassword: 'Forgotten your password?',
    rememberMe: 'Remember me',
    tokenError: 'Oups! The email / password combination is incorrect.',
    documentTitle: 'Log in - ZENTA',
    email: { label: 'Email address', placeholder: 'camille@zenta.example' },
    password: { label: 'Password', placeholder: 'Your password' },
  },
  features: {
    heading: 'Everything is quicker with an account',
    benefits: "No account yet? It's free, and it makes booking quicker.",
    hasAccount: 'Already have an account?',
    registerLink: 'Create my account',
    continueReservation: 'Continue without an account',
    items: {
      customSpace: {
        title: 'Your favourites to hand',
        description: 'Save your station, your journeys and the people you travel with.',
      },
      easyPayment: { title: 'Faster payment', description: 'Save your card securely.' },
      oneClick: {
        title: 'All your tickets in one place',
        description: 'Find and change your bookings in a few taps.',
      },
      varnConnect: {
        title: 'One account for all of VARN',
        description: 'With Ravlid VARN, there is only one password to remember.',
      },
    },
  },
  confirmDisconnectModal: {
    title: 'Do you want to log out?',
    disconnect: 'Log out',
    cancel: 'Stay logged in',
  },
  congratulationModal: {
    title: 'Welcome aboard!',
    content: 'Your account is ready. Fill in your details to book even faster.',
  },
  failedModal: {
    title: 'Oops !\nSomething went wrong…',
    content:
      'There was a problem creating your account. We advise you to try again in a few minutes.',
    tryAgain: 'Your request did not go through. We advise you to try again in a few minutes.',
  },
  inactiveModal: {
    title: 'Are you still there?',
    content: 'For your security, we will log you out in a few minutes.',
    alwaysRememberMe: 'Remember me',
    stayLogged: 'Stay logged in',
    disconnect: 'Log out',
  },
  disconnectedModal: {
    title: 'Your session has expired',
    content: 'For your security, we logged you out after a period of inactivity.',
    reconnect: 'Log in again',
    goHome: 'Back to home',
  },
};

import type { passwords as french } from '#core/i18n/fr/user/passwords';
import type { Translated } from '#core/i18n/translated';

export const passwords: Translated<typeof french> = {
  forgottenPassword: {
    title: 'Forgotten password',
    cta: 'Send me a temporary password',
    cancel: 'Cancel',
    email: { label: 'Email address', placeholder: 'camille@zenta.example' },
  },
  setPassword: {
    title: 'Choose your password',
    confirm: 'Save my password',
    wrongTemporaryPassword: 'Incorrect current password',
    currentPassword: {
      label: 'Temporary password',
      placeholder: 'Sent to you by email',
      wrongCurrentPassword: 'Incorrect temporary password',
    },
    password: { label: 'New password', placeholder: 'At least 8 characters' },
    confirmPassword: { label: 'Confirm password', placeholder: 'Type it again' },
  },
  passwordResetModal: {
    title: 'Check your inbox',
    content:
      'If there is an account for this address, a temporary password is on its way.\nRemember to check your junk folder.',
  },
  updatePassword: {
    title: 'Change my password',
    incorrectCurrentPassword: 'Incorrect password.',
    currentPassword: { label: 'Current password', placeholder: 'Your password' },
    newPassword: { label: 'New password', placeholder: 'At least 8 characters' },
    confirmPassword: { label: 'Confirm password', placeholder: 'Type it again' },
  },
  forgetPassword: {
    title: 'Forgotten password',
    link: 'Forgotten your password?',
    email: { label: 'Email address', placeholder: 'camille@zenta.example' },
    password: { label: 'Password', placeholder: 'Your password' },
  },
  resetPassword: {
    confirm: 'Save my password',
    temporaryPassword: { label: 'Temporary password', placeholder: 'Sent to you by email' },
    newPassword: { label: 'New password', placeholder: 'At least 8 characters' },
  },
};

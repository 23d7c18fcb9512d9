/**
 * Supplies the French texts for recovering and changing a password. Recovery runs from
 * forgottenPassword, which asks for an address, to passwordResetModal, then to setPassword, where
 * the temporary password from the e-mail is replaced; updatePassword instead asks for the password
 * in use. The modal says "if an account exists", so it does not reveal whether the address is
 * known. The minimum of 8 characters is only announced here, in three groups, and must agree with
 * the rule that checks the password. Similar labels are separate copies, so editing one leaves the
 * others as they were.
 */
export const passwords = {
  forgottenPassword: {
    title: 'Mot de passe oublié',
    cta: 'Recevoir un mot de passe provisoire',
    cancel: 'Annuler',
    email: { label: 'Adresse e-mail', placeholder: 'camille@zenta.example' },
  },
  setPassword: {
    title: 'Choisissez votre mot de passe',
    confirm: 'Enregistrer mon mot de passe',
    wrongTemporaryPassword: 'Mot de passe courant incorrect',
    currentPassword: {
      label: 'Mot de passe provisoire',
      placeholder: 'Reçu par e-mail',
      wrongCurrentPassword: 'Mot de passe provisoire incorrect',
    },
    password: { label: 'Nouveau mot de passe', placeholder: 'Au moins 8 caractères' },
    confirmPassword: {
      label: 'Confirmation du mot de passe',
      placeholder: 'Saisissez-le à nouveau',
    },
  },
  passwordResetModal: {
    title: 'Consultez vos e-mails',
    content:
      'Si un compte existe à cette adresse, vous allez recevoir un mot de passe provisoire.\nPensez à vérifier vos courriers indésirables.',
  },
  updatePassword: {
    title: 'Changer de mot de passe',
    incorrectCurrentPassword: 'Mot de passe incorrect',
    currentPassword: { label: 'Mot de passe actuel', placeholder: 'Votre mot de passe' },
    newPassword: { label: 'Nouveau mot de passe', placeholder: 'Au moins 8 caractères' },
    confirmPassword: {
      label: 'Confirmation du mot de passe',
      placeholder: 'Saisissez-le à nouveau',
    },
  },
  forgetPassword: {
    title: 'Mot de passe oublié',
    link: 'Mot de passe oublié ?',
    email: { label: 'Adresse e-mail', placeholder: 'camille@zenta.example' },
    password: { label: 'Mot de passe', placeholder: 'Votre mot de passe' },
  },
  resetPassword: {
    confirm: 'Enregistrer mon mot de passe',
    temporaryPassword: { label: 'Mot de passe provisoire', placeholder: 'Reçu par e-mail' },
    newPassword: { label: 'Nouveau mot de passe', placeholder: 'Au moins 8 caractères' },
  },
} as const;

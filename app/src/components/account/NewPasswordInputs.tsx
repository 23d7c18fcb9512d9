import type { Validators } from '@zenta/core';
import { useFormContext, useFormState } from '#app/design-system/form/Form';
import { InputPassword } from '#app/design-system/inputs/InputPassword';
import { useIntl } from '#app/intl';

export type PasswordValues = { currentPassword: string; password: string; confirmPassword: string };

export const NO_PASSWORDS: PasswordValues = {
  currentPassword: '',
  password: '',
  confirmPassword: '',
};

export type PasswordRules = {
  /** The account's address, which the new password must not contain. */
  email?: string;
  passwordStrength: typeof Validators.user.setPassword.getPasswordStrengthRules;
};

type Props = PasswordRules & { texts: { label: string; placeholder: string } };

/** The new password with the rules that it meets so far, and its confirmation. */
export function NewPasswordInputs({ email, passwordStrength, texts }: Props) {
  const { t } = useIntl();
  const form = useFormContext<PasswordValues>();
  const { currentPassword, password } = useFormState(form, state => state.values);
  const rules = passwordStrength({ email, currentPassword, password }).map(({ key, isValid }) => ({
    label: t(`form.errors.${key}`),
    isValid,
  }));

  return (
    <>
      <InputPassword
        {...texts}
        testID="newPassword"
        fieldPath={form.paths.password}
        autoComplete="new-password"
        rules={rules}
      />
      <InputPassword
        {...t('user.updatePassword.confirmPassword')}
        testID="confirmPassword"
        fieldPath={form.paths.confirmPassword}
        autoComplete="new-password"
        canSubmitWithReturnKey
      />
    </>
  );
}

import { Button } from '#app/design-system/buttons/Button';
import { InputPassword } from '#app/design-system/inputs/InputPassword';
import { Link } from '#app/design-system/links/Link';
import { useIntl } from '#app/intl';
import { FormFoot, FormPage } from './FormPage';
import {
  NewPasswordInputs,
  NO_PASSWORDS,
  type PasswordRules,
  type PasswordValues,
} from './NewPasswordInputs';
import { type AccountFormProps, useAccountForm } from './useAccountForm';

type Props = AccountFormProps<PasswordValues> &
  PasswordRules & {
    initialValues?: PasswordValues;
    /** The temporary password was refused. */
    hasError?: boolean;
    handleCancel(): void;
  };

export function ResetPasswordForm({ initialValues = NO_PASSWORDS, ...props }: Props) {
  const { resetPassword, setPassword, updatePassword, forgottenPassword } = useIntl().t('user');
  const form = useAccountForm(initialValues, props);

  return (
    <FormPage form={form} icon="secure48" title={updatePassword.title}>
      <InputPassword
        {...resetPassword.temporaryPassword}
        testID="temporaryPassword"
        fieldPath={form.paths.currentPassword}
        autoComplete="one-time-code"
        errorMessage={props.hasError ? setPassword.currentPassword.wrongCurrentPassword : undefined}
      />
      <NewPasswordInputs
        texts={resetPassword.newPassword}
        email={props.email}
        passwordStrength={props.passwordStrength}
      />
      <FormFoot>
        <Button submit big block label={resetPassword.confirm} loading={props.submitting} />
        <Link centered onPress={props.handleCancel}>
          {forgottenPassword.cancel}
        </Link>
      </FormFoot>
    </FormPage>
  );
}

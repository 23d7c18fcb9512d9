import { Button } from '../../design-system/buttons/Button';
import { useForm } from '../../design-system/form/Form';
import { InputPassword } from '../../design-system/inputs/InputPassword';
import { Link } from '../../design-system/links/Link';
import { useIntl } from '../../intl';
import { type AccountFormProps, FormFoot, FormPage } from './FormPage';
import {
  NewPasswordInputs,
  NO_PASSWORDS,
  type PasswordRules,
  type PasswordValues,
} from './NewPasswordInputs';

type Props = Omit<AccountFormProps<PasswordValues>, 'handleSubmit'> &
  PasswordRules & {
    initialValues?: PasswordValues;
    /** The temporary password was refused. */
    hasError?: boolean;
    handleSubmit(values: PasswordValues, resetForm: () => void): void;
    handleCancel(): void;
  };

export function ResetPasswordForm({ initialValues = NO_PASSWORDS, submitting, ...props }: Props) {
  const { resetPassword, setPassword, updatePassword, forgottenPassword } = useIntl().t('user');
  const form = useForm({
    initialValues,
    validate: props.handleValidate,
    onSubmit: (values, { resetForm }) => submitting || props.handleSubmit(values, resetForm),
  });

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
        <Button submit big block label={resetPassword.confirm} loading={submitting} />
        <Link centered onPress={props.handleCancel}>
          {forgottenPassword.cancel}
        </Link>
      </FormFoot>
    </FormPage>
  );
}

import { useState } from 'react';
import { Button } from '#app/design-system/buttons/Button';
import { useFormState } from '#app/design-system/form/Form';
import { InputPassword } from '#app/design-system/inputs/InputPassword';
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
    /** The last change was refused for its current password. */
    isCurrentPasswordWrong?: boolean;
  };

export function UpdatePasswordForm(props: Props) {
  const { updatePassword: texts, resetPassword } = useIntl().t('user');
  const [isEdited, setIsEdited] = useState(false);
  const form = useAccountForm(NO_PASSWORDS, {
    ...props,
    handleSubmit(values, resetForm) {
      setIsEdited(false);
      props.handleSubmit(values, resetForm);
    },
  });
  const isFilled = useFormState(form, ({ values }) => values.currentPassword !== '');
  const isRefused = props.isCurrentPasswordWrong && isFilled && !isEdited;

  const edit = (text: string) => {
    setIsEdited(true);
    form.setFieldValue('currentPassword', text);
  };

  return (
    <FormPage form={form} icon="secure48" title={texts.title}>
      <InputPassword
        {...texts.currentPassword}
        testID="currentPassword"
        fieldPath={form.paths.currentPassword}
        autoComplete="current-password"
        errorMessage={isRefused ? texts.incorrectCurrentPassword : undefined}
        onChangeText={edit}
      />
      <NewPasswordInputs
        texts={texts.newPassword}
        email={props.email}
        passwordStrength={props.passwordStrength}
      />
      <FormFoot>
        <Button submit big block label={resetPassword.confirm} loading={props.submitting} />
      </FormFoot>
    </FormPage>
  );
}

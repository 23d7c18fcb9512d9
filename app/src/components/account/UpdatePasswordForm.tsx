import { useState } from 'react';
import { Button } from '../../design-system/buttons/Button';
import { useForm, useFormState } from '../../design-system/form/Form';
import { InputPassword } from '../../design-system/inputs/InputPassword';
import { useIntl } from '../../intl';
import { type AccountFormProps, FormFoot, FormPage } from './FormPage';
import {
  NewPasswordInputs,
  NO_PASSWORDS,
  type PasswordRules,
  type PasswordValues,
} from './NewPasswordInputs';

type Props = AccountFormProps<PasswordValues> &
  PasswordRules & {
    /** The last change was refused for its current password. */
    isCurrentPasswordWrong?: boolean;
  };

export function UpdatePasswordForm({ submitting, ...props }: Props) {
  const { updatePassword: texts, resetPassword } = useIntl().t('user');
  const [isEdited, setIsEdited] = useState(false);
  const form = useForm({
    initialValues: NO_PASSWORDS,
    validate: props.handleValidate,
    onSubmit(values) {
      if (submitting) return;
      setIsEdited(false);
      props.handleSubmit(values);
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
        <Button submit big block label={resetPassword.confirm} loading={submitting} />
      </FormFoot>
    </FormPage>
  );
}

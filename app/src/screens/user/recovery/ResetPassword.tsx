import { Store, Validators } from '@zenta/core';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { PasswordValues } from '#app/components/account/NewPasswordInputs';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { useModalNavigation, useRootTabNavigation } from '#app/Hooks';
import type { UserScreenProps } from '#app/routes';
import { ResetPasswordForm } from '#app/ScreenContents';
import { WRONG_PASSWORD } from '../wrongPassword';

const { actions } = Store.User;
const { setPassword } = Validators.user;

/**
 * Opened by the link in the e-mail with the temporary password. Anybody may send such a link, so
 * opening it changes nothing on the device.
 */
export function ResetPassword({ route }: UserScreenProps<'ResetPassword'>) {
  const { e: email, securityCode } = route.params ?? {};
  const dispatch = useDispatch();
  const request = useRequest();
  const modals = useModalNavigation();
  const tabs = useRootTabNavigation();
  const [change, setChange] = useState<'sent' | 'refused'>();

  useEffect(() => {
    if (securityCode) dispatch(actions.confirmNewPassword({ securityCode }));
  }, [dispatch, securityCode]);

  const submit = async ({ currentPassword, password }: PasswordValues, resetForm: () => void) => {
    if (!email || !securityCode) return modals.navigate('ErrorModal', { cause: 'rules' });

    setChange('sent');
    const result = await request(done =>
      actions.updateTemporaryPassword({ email, currentPassword, password }, done),
    );
    if (result.error?.content.message === WRONG_PASSWORD) return setChange('refused');

    setChange(undefined);
    if (hasFailed(result)) return modals.navigate('ErrorModal', { cause: causeOf(result) });
    modals.navigate('ConfirmUpdatePasswordModal');
    resetForm();
  };

  return (
    <ResetPasswordForm
      email={email}
      passwordStrength={setPassword.getPasswordStrengthRules}
      hasError={change === 'refused'}
      submitting={change === 'sent'}
      handleValidate={setPassword.validateForm(email)}
      handleSubmit={submit}
      handleCancel={() => tabs.navigate('MyAccount')}
    />
  );
}

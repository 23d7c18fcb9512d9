import { type CommonTypes, Store, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { PasswordValues } from '#app/components/account/NewPasswordInputs';
import { useModalNavigation, useRootTabNavigation } from '#app/Hooks';
import type { UserScreenProps } from '#app/routes';
import { ResetPasswordForm } from '#app/ScreenContents';

const { actions, selectors } = Store.User;
const { setPassword } = Validators.user;

/** Opened by the link in the e-mail with the temporary password. */
export function ResetPassword({ route }: UserScreenProps<'ResetPassword'>) {
  const { e: email, securityCode } = route.params ?? {};
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const tabs = useRootTabNavigation();
  const authStatus = useSelector(selectors.authStatusSelector);
  const accountStatus = useSelector(selectors.userStatusSelector);

  useEffect(() => {
    dispatch(actions.resetAuth());
    if (securityCode) dispatch(actions.confirmNewPassword({ securityCode }));
  }, [dispatch, securityCode]);

  const submit = ({ currentPassword, password }: PasswordValues, resetForm: () => void) => {
    if (!email || !securityCode) return modals.navigate('ErrorModal');

    dispatch(
      actions.updateTemporaryPassword({ email, currentPassword, password }, result => {
        if (!result.error && !result.cancelled) {
          // The login that comes with the change has closed this page.
          modals.navigate('ConfirmUpdatePasswordModal');
          resetForm();
        } else if (selectors.authStatusSelector(store.getState()) !== 'error') {
          // The login succeeded but the change did not: the temporary password is still in force.
          modals.navigate('ErrorModal');
        }
      }),
    );
  };

  return (
    <ResetPasswordForm
      email={email}
      passwordStrength={setPassword.getPasswordStrengthRules}
      hasError={authStatus === 'error'}
      submitting={authStatus === 'loading' || accountStatus === 'loading'}
      handleValidate={setPassword.validateForm(email)}
      handleSubmit={submit}
      handleCancel={() => tabs.navigate('MyAccount')}
    />
  );
}

import { type CommonTypes, Store, type UserTypes, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useCreateAccount } from '#app/components/account/useCreateAccount';
import { useModalNavigation, useUserNavigation, useWhileInFront } from '#app/Hooks';
import type { LoginParams } from '#app/routes';
import { LoginForm } from '#app/ScreenContents';
import { useAfterLogin } from './useAfterLogin';
import { useSingleSignOn } from './useSingleSignOn';

const { actions, selectors } = Store.User;

export function Login({ route: { params = {} } }: { route: { params?: LoginParams } }) {
  const { email } = params;
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const user = useUserNavigation();
  const whileInFront = useWhileInFront();
  const afterLogin = useAfterLogin(params);
  const createAccount = useCreateAccount();
  const authStatus = useSelector(selectors.authStatusSelector);
  const accountStatus = useSelector(selectors.userStatusSelector);
  const isRefused = useSelector(selectors.isLoginRefusedSelector);

  useSingleSignOn(params);
  useEffect(() => void dispatch(actions.resetAuth()), [dispatch]);

  const showFailure = whileInFront(() => {
    if (!selectors.isLoginRefusedSelector(store.getState())) modals.navigate('FailedModal');
  });
  const logIn = (values: UserTypes.UserAuthTypes.PasswordLogin) =>
    dispatch(
      actions.login(values, result => {
        afterLogin(result);
        if (result.error) showFailure();
      }),
    );

  return (
    <LoginForm
      initialValues={{ email: email ?? '', password: '', rememberMe: false }}
      hasError={isRefused}
      submitting={authStatus === 'loading' || accountStatus === 'loading'}
      handleValidate={Validators.user.authentication}
      handleSubmit={logIn}
      handleForgotPassword={() => user.navigate('ForgottenPassword', email ? { email } : undefined)}
      handleCreateAccount={createAccount}
    />
  );
}

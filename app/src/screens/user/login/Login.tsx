import { Store, Validators } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LoginForm } from '#app/components/account/LoginForm';
import { useCreateAccount } from '#app/components/account/useCreateAccount';
import { useUserNavigation } from '#app/Hooks';
import type { LoginParams } from '#app/routes';
import { useAfterLogin } from './useAfterLogin';
import { useSingleSignOn } from './useSingleSignOn';

const { actions, selectors } = Store.User;

export function Login({ route: { params = {} } }: { route: { params?: LoginParams } }) {
  const { email } = params;
  const dispatch = useDispatch();
  const user = useUserNavigation();
  const afterLogin = useAfterLogin(params);
  const createAccount = useCreateAccount();
  const authStatus = useSelector(selectors.authStatusSelector);
  const accountStatus = useSelector(selectors.userStatusSelector);

  useSingleSignOn(params);
  useEffect(() => void dispatch(actions.resetAuth()), [dispatch]);

  return (
    <LoginForm
      initialValues={{ email: email ?? '', password: '', rememberMe: false }}
      hasError={authStatus === 'error'}
      submitting={authStatus === 'loading' || accountStatus === 'loading'}
      handleValidate={Validators.user.authentication}
      handleSubmit={values => dispatch(actions.login(values, afterLogin))}
      handleForgotPassword={() => user.navigate('ForgottenPassword', email ? { email } : undefined)}
      handleCreateAccount={createAccount}
    />
  );
}

import { Store, Validators } from '@zenta/core';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCreateAccount } from '#app/components/account/useCreateAccount';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';
import type { CheckMailParams } from '#app/routes';
import { CheckMailVarnConnectForm } from '#app/ScreenContents';
import { Recaptcha, type RecaptchaRef } from './Recaptcha';
import { useLoginOpener } from './useLoginOpener';

const { actions, selectors } = Store.VarnConnect;

type Props = { route: { params?: CheckMailParams } };

/** Asks for the e-mail first: the back end then says how its owner logs in. */
export function CheckVarnConnect({ route: { params = {} } }: Props) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const whileInFront = useWhileInFront();
  const openLogin = useLoginOpener(params);
  const createAccount = useCreateAccount();
  const recaptcha = useRef<RecaptchaRef>(null);
  const [isTokenPending, setIsTokenPending] = useState(false);

  const lastEmail = useSelector(Store.SavedInputs.selectors.userEmailSelector);
  const isPVXDisabled = useSelector(Store.Sale.selectors.isPVXDisabledSelector);
  const isChecking = useSelector(selectors.statusSelector) === 'loading';
  const isConnect = useSelector(selectors.isConnectSelector);
  const needCgu = useSelector(selectors.needCguSelector);

  const showFailure = whileInFront(() => modals.navigate('FailedModal'));

  const check = (email: string, recaptchaToken: string) =>
    dispatch(
      actions.checkMailVarnConnect(
        { email, recaptchaToken },
        whileInFront(({ data }) => {
          if (data) openLogin(email, data);
          else showFailure();
        }),
      ),
    );

  const submit = ({ email }: { email: string }) => {
    setIsTokenPending(true);
    recaptcha.current?.getToken(result => {
      if (result.success) check(email, result.token);
      else showFailure();
      setIsTokenPending(false);
    });
  };

  return (
    <>
      <Recaptcha ref={recaptcha} />
      <CheckMailVarnConnectForm
        initialValues={{ email: params.email || lastEmail || '' }}
        isPVXDisabled={isPVXDisabled}
        error={needCgu && !isConnect ? 'MAIL_NOT_FOUND' : undefined}
        submitting={isChecking || isTokenPending}
        handleValidate={Validators.user.mailVarnConnect(isPVXDisabled)}
        handleSubmit={submit}
        handleCreateAccount={createAccount}
      />
    </>
  );
}

import { Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import type { PasswordValues } from '#app/components/account/NewPasswordInputs';
import { causeOf } from '#app/components/failures/requestResult';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { WRONG_PASSWORD } from '../wrongPassword';

const { actions, selectors } = Store.User;
const { setPassword } = Validators.user;

export function UpdatePassword() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const whileInFront = useWhileInFront();
  const email = useSelector(selectors.userEmailSelector) ?? '';
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const lastError = useSelector(selectors.userErrorSelector);

  const save = ({ currentPassword, password }: PasswordValues) =>
    dispatch(
      actions.updatePassword(
        { currentPassword, password },
        whileInFront(result => {
          const { error, cancelled } = result;
          if (cancelled || error?.content.message === WRONG_PASSWORD) return;
          if (error) modals.navigate('ErrorModal', { cause: causeOf(result) });
          else modals.navigate('ConfirmUpdatePasswordModal');
        }),
      ),
    );

  return (
    <ScreenContents.UpdatePassword
      email={email}
      passwordStrength={setPassword.getPasswordStrengthRules}
      isCurrentPasswordWrong={lastError === WRONG_PASSWORD}
      submitting={isBusy}
      handleValidate={setPassword.validateForm(email)}
      handleSubmit={save}
    />
  );
}

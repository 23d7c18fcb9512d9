import { Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import type { PasswordValues } from '#app/components/account/NewPasswordInputs';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { useTellFailure } from '../useTellFailure';
import { WRONG_PASSWORD } from '../wrongPassword';

const { actions, selectors } = Store.User;
const { setPassword } = Validators.user;

export function UpdatePassword() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const showSaved = useWhileInFront()(() => modals.navigate('ConfirmUpdatePasswordModal'));
  const tellFailure = useTellFailure();
  const email = useSelector(selectors.userEmailSelector) ?? '';
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const lastError = useSelector(selectors.userErrorSelector);

  const save = ({ currentPassword, password }: PasswordValues) =>
    dispatch(
      actions.updatePassword({ currentPassword, password }, result => {
        if (!hasFailed(result)) return showSaved();

        // The form marks a wrong password by itself.
        const isMarked = result.error?.content.message === WRONG_PASSWORD;
        tellFailure(() => {
          if (!isMarked) modals.navigate('ErrorModal', { cause: causeOf(result) });
        });
      }),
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

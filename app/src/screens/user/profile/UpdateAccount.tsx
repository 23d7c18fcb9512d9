import { Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import type { ProfileValues } from '#app/components/account/profileValues';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { useAccountReload } from '../useAccountReload';
import { useTellFailure } from '../useTellFailure';
import { usePasswordChange } from './usePasswordChange';

const { actions, selectors } = Store.User;

export function UpdateAccount() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const showSaved = useWhileInFront()(() => modals.navigate('ConfirmUpdateUserInfoModal'));
  const tellFailure = useTellFailure();
  const account = useSelector(selectors.userDataSelector);
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const changePassword = usePasswordChange(account?.changePwdUrl);
  const cause = useCause(selectors.userErrorSelector);
  const reload = useAccountReload();

  if (!account && !isBusy) return <NetworkProblem cause={cause} onRefresh={reload} />;

  const save = (values: ProfileValues) =>
    dispatch(
      actions.updateUserInformation(values, result =>
        hasFailed(result)
          ? tellFailure(() => modals.navigate('ErrorModal', { cause: causeOf(result) }))
          : showSaved(),
      ),
    );

  return (
    <ScreenContents.UpdateAccount
      account={account}
      submitting={isBusy}
      handleValidate={Validators.user.updateUserInformation}
      handleSubmit={save}
      handleUpdatePassword={changePassword}
    />
  );
}

import { type CommonTypes, Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { EmailInput } from '#app/components/account/EmailInput';
import { FormFoot, FormPage } from '#app/components/account/FormPage';
import { Button, useForm } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { UserScreenProps } from '#app/routes';

const NOT_HANDLED = [
  'NETWORK_ERROR',
  'CONNECTION_ERROR',
  'TIMEOUT_ERROR',
  'CANCEL_ERROR',
  'SERVER_ERROR',
];

export function ForgottenPassword({ navigation, route }: UserScreenProps<'ForgottenPassword'>) {
  const givenEmail = route.params?.email;
  const texts = useIntl().t('user.forgottenPassword');
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const lastEmail = useSelector(Store.SavedInputs.selectors.userEmailSelector);

  // A refusal is not shown: it would reveal which addresses have an account.
  const tellIfUnsent = ({ error }: CommonTypes.CompletionResult) => {
    if (!error || !NOT_HANDLED.includes(error.content.message)) return;
    closeModal('PasswordResetModal');
    modals.navigate('FailedModal');
  };

  const form = useForm<{ email: string }>({
    initialValues: { email: givenEmail || lastEmail || '' },
    validate: Validators.user.forgottenPassword,
    onSubmit({ email }) {
      navigation.goBack();
      modals.navigate('PasswordResetModal');
      dispatch(Store.User.actions.newPassword({ email }, tellIfUnsent));
    },
  });

  return (
    <FormPage form={form} icon="question48" title={texts.title}>
      <EmailInput
        {...texts.email}
        testID="input-text-email"
        fieldPath={form.paths.email}
        editable={!givenEmail}
        canSubmitWithReturnKey
      />
      <FormFoot>
        <Button submit big block label={texts.cta} />
      </FormFoot>
    </FormPage>
  );
}

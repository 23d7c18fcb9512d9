import { type CommonTypes, Store, Validators } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { EmailInput } from '#app/components/account/EmailInput';
import { FormFoot, FormPage } from '#app/components/account/FormPage';
import { causeOf } from '#app/components/requests/requestResult';
import { Button, useForm } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { UserScreenProps } from '#app/routes';

export function ForgottenPassword({ navigation, route }: UserScreenProps<'ForgottenPassword'>) {
  const givenEmail = route.params?.email;
  const texts = useIntl().t('user.forgottenPassword');
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const lastEmail = useSelector(Store.SavedInputs.selectors.userEmailSelector);

  // A refusal is not shown: it would reveal which addresses have an account.
  const tellIfUnsent = (result: CommonTypes.CompletionResult) => {
    if (!result.error || causeOf(result) === 'rules') return;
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

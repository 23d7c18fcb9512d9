import { Button } from '#app/design-system/buttons/Button';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { InputPassword } from '#app/design-system/inputs/InputPassword';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { useIntl } from '#app/intl';
import { EmailInput } from './EmailInput';
import { FormFoot, FormPage } from './FormPage';
import { type AccountFormProps, useAccountForm } from './useAccountForm';

type Values = { email: string; password: string; rememberMe: boolean };

type Props = AccountFormProps<Values> & {
  initialValues?: Values;
  hasError?: boolean;
  handleForgotPassword(): void;
  handleCreateAccount(): void;
};

const EMPTY: Values = { email: '', password: '', rememberMe: false };

export function LoginForm({ initialValues = EMPTY, hasError, ...props }: Props) {
  const { t } = useIntl();
  const texts = t('user.login');
  const form = useAccountForm(initialValues, props);

  return (
    <FormPage form={form} icon="indoor48" title={texts.cta}>
      {hasError ? <BadgeText badgeType="error" size="s" label={texts.tokenError} /> : null}
      <EmailInput
        {...texts.email}
        testID="email"
        fieldPath={form.paths.email}
        error={hasError}
        editable={!initialValues.email}
      />
      <InputPassword
        {...texts.password}
        testID="password"
        fieldPath={form.paths.password}
        autoComplete="current-password"
        error={hasError}
        canSubmitWithReturnKey
      />
      <Link onPress={props.handleForgotPassword}>{texts.forgotPassword}</Link>
      <InputCheckbox fieldPath={form.paths.rememberMe} text={texts.rememberMe} />
      <Button
        submit
        big
        block
        secondary
        testID="validate"
        label={t('common.cta.validate')}
        loading={props.submitting}
      />
      <FormFoot>
        <Button
          big
          block
          outlined
          label={t('user.features.registerLink')}
          onPress={props.handleCreateAccount}
        />
      </FormFoot>
    </FormPage>
  );
}

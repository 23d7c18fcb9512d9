import { Button } from '#app/design-system/buttons/Button';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { EmailInput } from './EmailInput';
import { FormFoot, FormPage } from './FormPage';
import { type AccountFormProps, useAccountForm } from './useAccountForm';

type Values = { email: string };

type Props = AccountFormProps<Values> & {
  initialValues?: Values;
  isPVXDisabled?: boolean;
  error?: 'MAIL_NOT_FOUND';
  handleCreateAccount(): void;
};

export function CheckMailVarnConnectForm(props: Props) {
  const { initialValues = { email: '' }, isPVXDisabled, error } = props;
  const { varnConnect, login, features } = useIntl().t('user');
  const { grey } = useTheme().colors;
  const form = useAccountForm(initialValues, props);
  useWhiteNavigationBarColor();

  return (
    <FormPage form={form} icon="indoor48" title={login.cta}>
      {isPVXDisabled ? (
        <BadgeText badgeType="error" size="s" label={varnConnect.unavailable} />
      ) : null}
      {error ? <BadgeText badgeType="error" size="s" label={varnConnect.mailNotFound} /> : null}
      <EmailInput
        {...login.email}
        testID="email"
        fieldPath={form.paths.email}
        error={!!error}
        canSubmitWithReturnKey
      />
      <Button
        submit
        big
        block
        secondary
        testID="validate"
        label={varnConnect.check}
        loading={props.submitting}
        disabled={isPVXDisabled}
      />
      <FormFoot>
        <Text centered color={grey.darker}>
          {features.benefits}
        </Text>
        <Button
          big
          block
          outlined
          label={features.registerLink}
          onPress={props.handleCreateAccount}
        />
      </FormFoot>
    </FormPage>
  );
}

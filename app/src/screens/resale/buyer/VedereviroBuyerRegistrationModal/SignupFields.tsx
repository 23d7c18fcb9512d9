import { Constants } from '@zenta/core';
import { EmailInput } from '#app/components/account/EmailInput';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Box, Text } from '#app/design-system/primitives';
import { InputCheckbox, Link, useFormContext } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { WaitingListSignupValues } from './useWaitingListForm';

export function SignupFields() {
  const { t } = useIntl();
  const { consent } = t('common.modal.vedereviro.buyerWaitingListSignup');
  const { paths, setFieldValue } = useFormContext<WaitingListSignupValues>();
  const conditions = {
    href: Constants.URLS.TERMS_AND_CONDITIONS,
    webviewTitle: consent.conditions,
    hideZentaHeader: true,
    children: consent.conditions,
  };

  return (
    <>
      <EmailInput
        fieldPath={paths.email}
        label={t('form.emailAddress.label')}
        placeholder={t('form.emailAddress.placeholder')}
        autoComplete="email"
        onChangeText={text => setFieldValue('email', text.toLowerCase())}
      />
      <Box marginTop="xs">
        <InputCheckbox
          fieldPath={paths.consent}
          accessibilityLabel={`${consent.acknowledgement.trim()} ${consent.conditions}`}
          ignoreNestedAccessibilityElement
        >
          <Text>
            {consent.acknowledgement}
            <Link {...conditions} asText disableAccessibility />
          </Text>
        </InputCheckbox>
        <RepeatedLink>
          <Link {...conditions} />
        </RepeatedLink>
      </Box>
    </>
  );
}

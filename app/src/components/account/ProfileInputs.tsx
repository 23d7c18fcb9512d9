import { View } from 'react-native';
import {
  BirthdateField,
  CivilityField,
  NameField,
  PhoneField,
} from '#app/components/contact/personFields';
import { useFieldPaths } from '#app/design-system/form/Form';
import { useFieldChain } from '#app/design-system/form/useFieldChain';
import { InputText } from '#app/design-system/inputs/InputText';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { EmailInput } from './EmailInput';
import type { ProfileValues, ShownAccount } from './profileValues';

const TEXT_FIELDS = ['firstName', 'lastName', 'phoneNumber', 'codePostal', 'dateOfBirth'] as const;

/** The customer's details. The back end says which of them may be changed here. */
export function ProfileInputs({ account }: { account?: ShownAccount }) {
  const { t } = useIntl();
  const paths = useFieldPaths<ProfileValues>();
  const updatable = account?.updatable;
  const chain = useFieldChain(TEXT_FIELDS, name => updatable?.[name] !== false);

  return (
    <>
      <CivilityField fieldPath={paths.gender} disabled={!updatable?.gender} />
      <NameField
        {...chain('firstName')}
        name="firstName"
        testID="input-text-first-name"
        fieldPath={paths.firstName}
        autoComplete="given-name"
      />
      <NameField
        {...chain('lastName')}
        name="lastName"
        testID="input-text-last-name"
        fieldPath={paths.lastName}
        autoComplete="family-name"
      />
      <EmailInput
        testID="input-text-email-address"
        label={t('form.emailAddress.label')}
        placeholder={t('form.emailAddress.placeholder')}
        value={account?.email?.toLowerCase()}
        editable={false}
      />
      <View style={RAISED}>
        <PhoneField
          {...chain('phoneNumber')}
          testID="input-text-phone-number"
          fieldPath={paths.phoneNumber}
          label={t('user.accountUpdate.phoneNumber')}
          tooltipTop={10}
        />
        <Reason size="s">{t('user.accountUpdate.info.disruption')}</Reason>
      </View>
      <View>
        <InputText
          {...chain('codePostal')}
          testID="input-text-post-code"
          fieldPath={paths.postalCode}
          label={t('user.accountUpdate.zipCode')}
          placeholder={t('form.postCode.placeholder')}
          keyboardType="number-pad"
          autoComplete="postal-code"
        />
        <Reason size="s">{t('user.accountUpdate.info.marketing')}</Reason>
      </View>
      <BirthdateField
        {...chain('dateOfBirth')}
        testID="input-text-birth-date"
        fieldPath={paths.dateOfBirth}
      />
    </>
  );
}

// The tooltip hangs over the next field.
const RAISED = { zIndex: zIndex.elevated };

/** Leaves space for an error, which overlaps the lower edge of its field. */
const Reason = styled(Text)`
  margin-top: 20px;
  color: ${activeTheme.colors.grey.darker};
`;

import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useFieldPaths } from '../../design-system/form/Form';
import { InputRadio } from '../../design-system/inputs/InputRadio';
import { InputText } from '../../design-system/inputs/InputText';
import { Tooltip } from '../../design-system/notices/Tooltip';
import { Text } from '../../design-system/primitives';
import styled, { activeTheme, zIndex } from '../../design-system/styling';
import { useIntl } from '../../intl';
import { EmailInput } from './EmailInput';
import type { ProfileValues, ShownAccount } from './profileValues';

/** The customer's details. The back end says which of them may be changed here. */
export function ProfileInputs({ account }: { account?: ShownAccount }) {
  const { t } = useIntl();
  const paths = useFieldPaths<ProfileValues>();
  const updatable = account?.updatable;

  return (
    <>
      <InputRadio
        requiredLabel
        fieldPath={paths.gender}
        label={t('common.civility')}
        options={[
          { key: 'F', label: t('common.madam') },
          { key: 'M', label: t('common.mister') },
        ]}
        disabled={!updatable?.gender}
      />
      <InputText
        requiredLabel
        autoTrimOnBlur
        testID="input-text-first-name"
        fieldPath={paths.firstName}
        label={t('form.firstName.label')}
        placeholder={t('form.firstName.placeholder')}
        autoComplete="given-name"
        editable={updatable?.firstName}
      />
      <InputText
        requiredLabel
        autoTrimOnBlur
        testID="input-text-last-name"
        fieldPath={paths.lastName}
        label={t('form.lastName.label')}
        placeholder={t('form.lastName.placeholder')}
        autoComplete="family-name"
        editable={updatable?.lastName}
      />
      <EmailInput
        testID="input-text-email-address"
        label={t('form.emailAddress.label')}
        placeholder={t('form.emailAddress.placeholder')}
        value={account?.email?.toLowerCase()}
        editable={false}
      />
      <PhoneNumber editable={updatable?.phoneNumber} />
      <View>
        <InputText
          testID="input-text-post-code"
          fieldPath={paths.postalCode}
          label={t('user.accountUpdate.zipCode')}
          placeholder={t('form.postCode.placeholder')}
          keyboardType="number-pad"
          autoComplete="postal-code"
          editable={updatable?.codePostal}
        />
        <Reason size="s">{t('user.accountUpdate.info.marketing')}</Reason>
      </View>
      <InputText
        requiredLabel
        testID="input-text-birth-date"
        fieldPath={paths.dateOfBirth}
        label={t('form.birthdate.label')}
        placeholder={t('form.birthdate.placeholder')}
        mask="date"
        editable={updatable?.dateOfBirth}
      />
    </>
  );
}

function PhoneNumber({ editable }: { editable?: boolean }) {
  const { t } = useIntl();
  const paths = useFieldPaths<ProfileValues>();
  const [isHelpShown, setIsHelpShown] = useState(false);
  const closeHelp = useCallback(() => setIsHelpShown(false), []);

  return (
    <View style={RAISED}>
      <InputText
        testID="input-text-phone-number"
        fieldPath={paths.phoneNumber}
        label={t('user.accountUpdate.phoneNumber')}
        placeholder={t('form.phoneNumber.placeholder')}
        mask="phone"
        editable={editable}
        isInfoVisible={!isHelpShown}
        onPressInfo={() => setIsHelpShown(true)}
      />
      <Reason size="s">{t('user.accountUpdate.info.disruption')}</Reason>
      {isHelpShown ? (
        <Tooltip
          resetLeft
          top={10}
          width={100}
          messages={t('common.warning.phone.formats')}
          onClose={closeHelp}
        />
      ) : null}
    </View>
  );
}

// The tooltip hangs over the next field.
const RAISED = { zIndex: zIndex.elevated };

/** Leaves room for an error, which hangs over the lower edge of its field. */
const Reason = styled(Text)`
  margin-top: 20px;
  color: ${activeTheme.colors.grey.darker};
`;

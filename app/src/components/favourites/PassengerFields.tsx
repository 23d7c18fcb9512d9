import { BirthdateField, CivilityField, NameField } from '#app/components/contact/personFields';
import { useFieldPaths } from '#app/design-system/form/Form';
import { useFieldChain } from '#app/design-system/form/useFieldChain';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { InputText } from '#app/design-system/inputs/InputText';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { PassengerValues } from './passengerValues';

const TEXT_FIELDS = ['firstName', 'lastName', 'nickname', 'dateOfBirth'] as const;

export const usePassengerChain = () => useFieldChain(TEXT_FIELDS, () => true);

type Props = { chain: ReturnType<typeof usePassengerChain> };

/** What a folded form still shows. */
export function FirstPassengerFields({ chain, onFocus }: Props & { onFocus?(): void }) {
  const paths = useFieldPaths<PassengerValues>();
  const firstName = chain('firstName');

  return (
    <>
      <CivilityField fieldPath={paths.gender} />
      <NameField
        {...firstName}
        name="firstName"
        testID="input-text-first-name"
        fieldPath={paths.firstName}
        onFocus={() => {
          firstName.onFocus();
          onFocus?.();
        }}
      />
    </>
  );
}

export function OtherPassengerFields({ chain }: Props) {
  const texts = useIntl().t('favourites.travelersTab');
  const { grey } = useTheme().colors;
  const paths = useFieldPaths<PassengerValues>();

  return (
    <>
      <NameField
        {...chain('lastName')}
        name="lastName"
        testID="input-text-last-name"
        fieldPath={paths.lastName}
      />
      <InputText
        {...chain('nickname')}
        {...texts.nicknameInput}
        autoTrimOnBlur
        fieldPath={paths.nickname}
      />
      <BirthdateField
        {...chain('dateOfBirth')}
        testID="input-text-birth-date"
        fieldPath={paths.dateOfBirth}
      />
      <InputCheckbox
        fieldPath={paths.optin}
        text={texts.optin}
        accessibilityHint={texts.optinDescription}
        errorStyle={UNDER_THE_DESCRIPTION}
      >
        <Text size="s" color={grey.darker}>
          {texts.optinDescription}
        </Text>
      </InputCheckbox>
    </>
  );
}

const UNDER_THE_DESCRIPTION = { marginTop: 14 };

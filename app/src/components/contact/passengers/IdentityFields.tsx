import { memo } from 'react';
import { EmailInput } from '#app/components/account/EmailInput';
import type { FieldPath } from '#app/design-system/form/paths';
import { useFieldChain } from '#app/design-system/form/useFieldChain';
import { useIntl } from '#app/intl';
import { isFieldEditable, type PassengerRow, type Profile } from '../contactValues';
import { BirthdateField, CivilityField, NameField, PhoneField } from '../personFields';

type Props = {
  paths: FieldPath<PassengerRow>;
  profile: Profile;
  start: PassengerRow;
  isAfterSale: boolean;
  editableInputs: boolean;
};

const TEXT_FIELDS = {
  adults: ['firstName', 'lastName', 'birthdate', 'phoneNumber', 'email'],
  children: ['firstName', 'lastName', 'birthdate'],
} as const;

type TextField = (typeof TEXT_FIELDS.adults)[number];

// The row's header updates at each keystroke, and the fields need not re-render with it.
export const IdentityFields = memo(function IdentityFields({
  paths,
  profile,
  start,
  isAfterSale,
  editableInputs,
}: Props) {
  const { passengerEmail, placeholder } = useIntl().t('form.emailAddress');
  const isEditable = (name: TextField | 'gender') =>
    name === 'email' ? editableInputs : isFieldEditable(editableInputs, isAfterSale, start[name]);
  const chain = useFieldChain<TextField>(TEXT_FIELDS[profile], isEditable);
  // Autofill would write the phone's owner into every row.
  const field = (name: TextField) =>
    ({ fieldPath: paths[name], autoComplete: 'off', ...chain(name) }) as const;

  return (
    <>
      <CivilityField
        fieldPath={paths.gender}
        isChild={profile === 'children'}
        disabled={!isEditable('gender')}
      />
      <NameField name="firstName" {...field('firstName')} />
      <NameField name="lastName" {...field('lastName')} />
      <BirthdateField {...field('birthdate')} />
      {profile === 'adults' ? (
        <>
          <PhoneField requiredLabel={start.id === 'passenger_1'} {...field('phoneNumber')} />
          <EmailInput label={passengerEmail} placeholder={placeholder} {...field('email')} />
        </>
      ) : null}
    </>
  );
});

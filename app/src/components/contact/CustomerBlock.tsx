import { memo, type PropsWithChildren, useRef } from 'react';
import { EmailInput } from '#app/components/account/EmailInput';
import {
  AccordionDropdown,
  type AccordionHandle,
} from '#app/design-system/folding/AccordionDropdown';
import { useFieldPaths, useFormContext, useFormState } from '#app/design-system/form/Form';
import { useField } from '#app/design-system/form/useField';
import { useFieldChain } from '#app/design-system/form/useFieldChain';
import { useRefusal } from '#app/design-system/form/useFieldManager';
import { InputText } from '#app/design-system/inputs/InputText';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useTextScale } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { useWindowSize } from '#app/phone/window/appWindow';
import { type ContactFormValues, type Customer, fullName } from './contactValues';
import { BirthdateField, CivilityField, Fields, NameField, PhoneField } from './personFields';
import type { EmailCheck } from './useEmailCheck';

type FieldsProps = {
  emailCheck: EmailCheck;
  editableInputs: Record<keyof Customer, boolean>;
  emailTouched?: boolean;
  setEmailTouched?(isTouched: boolean): void;
};

export function CustomerBlock({
  userIsAuthenticated,
  ...props
}: FieldsProps & { userIsAuthenticated: boolean }) {
  const { t } = useIntl();
  const accordion = useRef<AccordionHandle>(null);
  const form = useFormContext<ContactFormValues>();
  const name = useFormState(form, ({ values }) => fullName(values.customer));
  useRefusal(form.paths.customer, () => accordion.current?.openAccordion());

  return (
    <AccordionDropdown
      ref={accordion}
      headerType="primary"
      label={t('contactForm.whoBooks')}
      subtitle={name}
      openedOnMount={!userIsAuthenticated}
      noLayoutDivider
      style={UNPADDED}
    >
      <CustomerFields {...props} />
    </AccordionDropdown>
  );
}

const TEXT_FIELDS = [
  'firstName',
  'lastName',
  'birthdate',
  'postCode',
  'email',
  'phoneNumber',
] as const;

// The header above follows the name as it is typed, and the fields need not re-render with it.
const CustomerFields = memo(function CustomerFields(props: FieldsProps) {
  const { emailCheck, editableInputs, emailTouched, setEmailTouched } = props;
  const { postCode, emailAddress } = useIntl().t('form');
  const paths = useFieldPaths<ContactFormValues>().customer;
  const chain = useFieldChain(TEXT_FIELDS, name => editableInputs[name]);

  const field = (name: (typeof TEXT_FIELDS)[number]) => ({
    fieldPath: paths[name],
    ...chain(name),
  });

  const leaveEmail = () => {
    emailCheck.check();
    setEmailTouched?.(true);
  };

  return (
    <PaddedFields>
      <CivilityField fieldPath={paths.gender} disabled={!editableInputs.gender} />
      <NameField name="firstName" autoComplete="given-name" {...field('firstName')} />
      <NameField name="lastName" autoComplete="family-name" {...field('lastName')} />
      <BirthdateAndPostCode>
        <Half>
          <BirthdateField autoComplete="birthdate-full" {...field('birthdate')} />
        </Half>
        <Half>
          <InputText
            requiredLabel
            autoTrimOnBlur
            autoComplete="postal-code"
            autoCapitalize="characters"
            autoCorrect={false}
            label={postCode.label}
            placeholder={postCode.placeholder}
            accessibilityHint={postCode.hint}
            {...field('postCode')}
          />
        </Half>
      </BirthdateAndPostCode>
      <EmailInput
        requiredLabel
        type="email"
        label={emailAddress.label}
        placeholder={emailAddress.placeholder}
        accessibilityHint={emailAddress.hint}
        errorMessage={emailCheck.error}
        isValid={!!emailTouched && !emailCheck.isChecking}
        onBlur={editableInputs.email ? leaveEmail : undefined}
        {...field('email')}
      />
      <PhoneField requiredLabel {...field('phoneNumber')} />
    </PaddedFields>
  );
});

const SIDE_BY_SIDE_WIDTH = 350;

function BirthdateAndPostCode({ children }: PropsWithChildren) {
  const { shownError } = useField(useFieldPaths<ContactFormValues>().customer.birthdate);
  const widthInType = useWindowSize().width / useTextScale();
  // On a narrow screen or in large type, half the width would cut the date.
  if (widthInType < SIDE_BY_SIDE_WIDTH) return <Stacked>{children}</Stacked>;

  return (
    <SideBySide $hasLongError={!!shownError && shownError !== 'fieldRequired'}>
      {children}
    </SideBySide>
  );
}

// The header has a padding of its own, with which the fields line up.
const UNPADDED = { paddingHorizontal: 0, paddingVertical: 0 };

const PaddedFields = styled(Fields)`
  padding-horizontal: ${activeTheme.spaces.xs}px;
`;

// Raised, since the errors of its fields hang over what follows.
const Stacked = styled.View`
  z-index: ${zIndex.elevated};
  gap: ${activeTheme.spaces.s}px;
`;

// At half the width an error about the date takes three lines.
const SideBySide = styled(Stacked)<{ $hasLongError: boolean }>`
  flex-direction: row;
  margin-bottom: ${({ theme, $hasLongError }) => ($hasLongError ? theme.spaces.m : 0)}px;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Half = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  width: 100%;
`;

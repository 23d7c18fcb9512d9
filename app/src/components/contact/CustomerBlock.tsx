import { memo, useRef } from 'react';
import {
  AccordionDropdown,
  type AccordionHandle,
} from '../../design-system/folding/AccordionDropdown';
import { useFieldPaths } from '../../design-system/form/Form';
import { useFieldChain } from '../../design-system/form/useFieldChain';
import { useFieldManager } from '../../design-system/form/useFieldManager';
import { InputText } from '../../design-system/inputs/InputText';
import { isXiaomiBrand } from '../../design-system/platformHelpers';
import styled, { activeTheme, zIndex } from '../../design-system/styling';
import { useIsLargeType } from '../../design-system/theme/textScale';
import { useIntl } from '../../intl';
import { type ContactFormValues, type Customer, fullName } from './contactValues';
import { BirthdateField, CivilityField, Fields, NameField, PhoneField } from './personFields';
import { type EmailCheckReports, useEmailCheck } from './useEmailCheck';

type FieldsProps = EmailCheckReports & {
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
  const paths = useFieldPaths<ContactFormValues>();
  const { value: customer } = useFieldManager(paths.customer, () =>
    accordion.current?.openAccordion(),
  );

  return (
    <AccordionDropdown
      ref={accordion}
      headerType="primary"
      label={t('contactForm.whoBooks')}
      subtitle={fullName(customer)}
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

// The header above follows each keystroke, and the fields need not be drawn with it.
const CustomerFields = memo(function CustomerFields(props: FieldsProps) {
  const { editableInputs, emailTouched, setEmailTouched } = props;
  const { postCode, emailAddress } = useIntl().t('form');
  const paths = useFieldPaths<ContactFormValues>().customer;
  const chain = useFieldChain(TEXT_FIELDS, name => editableInputs[name]);
  const emailCheck = useEmailCheck(props);
  // In large type half the width would cut the date.
  const Pair = useIsLargeType() ? Stacked : SideBySide;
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
      <Pair>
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
      </Pair>
      <InputText
        requiredLabel
        autoTrimOnBlur
        type="email"
        autoCorrect={false}
        caretHidden={isXiaomiBrand}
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

const SideBySide = styled(Stacked)`
  flex-direction: row;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Half = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  width: 100%;
`;

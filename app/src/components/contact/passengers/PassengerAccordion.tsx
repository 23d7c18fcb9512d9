import { useState } from 'react';
import { AccordionDropdown } from '#app/design-system/folding/AccordionDropdown';
import { useFormContext, useFormState } from '#app/design-system/form/Form';
import type { FieldPath } from '#app/design-system/form/paths';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box, Icon, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { type ContactFormValues, type PassengerRow, type Profile } from '../contactValues';
import { Fields } from '../personFields';
import { WheelchairInfo } from '../WheelchairInfo';
import { BuyerTravelsCheckbox } from './BuyerTravelsCheckbox';
import { type Communities, CommunityCodeField } from './CommunityCodeField';
import { IdentityFields } from './IdentityFields';
import type { PassengerOption } from './passengerChoices';
import { PassengerPicker } from './PassengerPicker';
import {
  accordionIdOf,
  disabilityLabelOf,
  isChangeOfKnownPassenger,
  isIncomplete,
  rowHeading,
  showsIdentityFields,
} from './passengerRowModel';
import { type OpenedAccordion, useRowAccordion } from './useRowAccordion';

/** What all rows of a list have in common. */
export type RowSettings = OpenedAccordion & {
  profile: Profile;
  codes?: Communities;
  isAfterSale?: boolean;
  editableInputs?: boolean;
};

type Props = RowSettings & {
  paths: FieldPath<PassengerRow>;
  order: number;
  /** The first adult's row, which the buyer may take. */
  allowSelf: boolean;
  /** Only a customer who is logged in has a choice. */
  passengerOptions?: readonly PassengerOption[];
  selectedPassenger?: PassengerOption;
  onPassengerChange(option: PassengerOption): void;
};

export function PassengerAccordion(props: Props) {
  const { paths, profile, order, allowSelf, passengerOptions: options, selectedPassenger } = props;
  const { isAfterSale = false, editableInputs = true } = props;
  const { t } = useIntl();
  const { grey, primary, secondary } = useTheme().colors;
  const form = useFormContext<ContactFormValues>();

  const awaitsChoice = !!options && !selectedPassenger;
  const { field, pickerRef, isOpen, accordionProps } = useRowAccordion({
    ...props,
    id: accordionIdOf(profile, order),
    awaitsChoice,
  });
  const { value: row, initialValue: start } = field;
  const hasError = !!field.errorMessage;
  const buyer = useFormState(form, ({ values }) => (row.isCustomer ? values.customer : undefined));

  // The fields stay once they show, or they would vanish in the middle of the correction.
  const [needsCorrection, setNeedsCorrection] = useState(false);
  if (isAfterSale && hasError && !needsCorrection) setNeedsCorrection(true);

  const chosen = selectedPassenger?.type;
  const hasFields = showsIdentityFields({
    isSelf: allowSelf && row.isCustomer,
    hasChoiceList: !!options,
    chosen,
    needsCorrection,
  });
  const offersMe = options?.some(({ type }) => type === 'Me');
  const looksDone = field.isValid || offersMe || (!hasError && !isIncomplete(row));

  return (
    <Box marginBottom="xs">
      <AccordionDropdown
        {...accordionProps}
        {...rowHeading(row, buyer, props, t)}
        noShadow
        openedOnMount={allowSelf ? !(isAfterSale && options) : false}
        icon={
          <Icon
            onLeft={16}
            name={profile === 'adults' ? 'adult16' : 'child16'}
            size={18}
            color={looksDone ? primary.dark : grey.dark}
          />
        }
        style={{ borderWidth: 1, borderColor: hasError ? secondary.main : grey.lighter }}
      >
        <Fields style={hasFields || hasError ? undefined : NO_ROOM_FOR_ERRORS}>
          {isAfterSale && isChangeOfKnownPassenger(start, field.isDirty) ? (
            <BadgeText badgeType="warning" size="s" label={t('afterSale.updateContacts.warning')} />
          ) : null}
          {allowSelf && !options ? (
            <BuyerTravelsCheckbox checked={row.isCustomer} disabled={!editableInputs} />
          ) : null}
          {options ? (
            <PassengerPicker
              {...props}
              ref={pickerRef}
              passengerOptions={options}
              isMissing={hasError ? awaitsChoice : false}
            />
          ) : null}
          {hasFields ? (
            <IdentityFields
              paths={paths}
              profile={profile}
              start={start}
              isAfterSale={isAfterSale}
              editableInputs={editableInputs}
            />
          ) : null}
          {row.familyCard ? (
            <CommunityCodeField fieldPath={paths.communityCode} codes={props.codes} />
          ) : null}
          {disabilityLabelOf(row, t) ? <WheelchairInfo /> : null}
          {chosen === 'New' ? (
            <InputCheckbox fieldPath={paths.toBeSaved} text={t('contactForm.addToFavourites')}>
              <Text size="s" color={grey.darker}>
                {t('contactForm.addToFavouritesDisclaimer')}
              </Text>
            </InputCheckbox>
          ) : null}
        </Fields>
      </AccordionDropdown>
      {hasError && !isOpen ? (
        <BadgeText
          isMarginTop
          badgeType="error"
          scrollOnMount={false}
          label={t('contactForm.missingData')}
        />
      ) : null}
    </Box>
  );
}

const NO_ROOM_FOR_ERRORS = { paddingBottom: 0 };

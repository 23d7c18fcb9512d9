import { useEffect, useEffectEvent } from 'react';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { useFormContext, useFormState } from '#app/design-system/form/Form';
import type { Path } from '#app/design-system/form/paths';
import { useField } from '#app/design-system/form/useField';
import { InputSelect } from '#app/design-system/inputs/InputSelect';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { type ContactFormValues, fullName, type PassengerRow } from '../contactValues';
import {
  automaticChoice,
  displayNameOf,
  optionNamedLike,
  type PassengerOption,
  personOf,
  rowFor,
} from './passengerChoices';

type Props = {
  ref: AccessibleRef;
  paths: Path<PassengerRow>;
  passengerOptions: readonly PassengerOption[];
  selectedPassenger?: PassengerOption;
  onPassengerChange(option: PassengerOption): void;
  allowSelf: boolean;
  isMissing: boolean;
  isAfterSale?: boolean;
  editableInputs?: boolean;
};

/** Fills a row with the customer, with one of their favourites, or with nobody yet. */
export function PassengerPicker({
  ref,
  passengerOptions: options,
  selectedPassenger: chosen,
  ...props
}: Props) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;
  const texts = t('contactForm');
  const form = useFormContext<ContactFormValues>();
  const { value: row, initialValue: start, setValue, setTouched } = useField(props.paths);
  // Only a list that offers the buyer follows what is typed in the buyer's block.
  const offersMe = options.some(({ type }) => type === 'Me');
  const buyer = useFormState(
    form,
    state => (offersMe ? state.values : state.initialValues).customer,
  );
  const nameOf = (option: PassengerOption) => displayNameOf(option, buyer, texts);

  const choose = (option: PassengerOption) => {
    if (option.id === chosen?.id) return;
    setValue(rowFor(option, start, buyer));
    setTouched(false);
    props.onPassengerChange(option);
  };

  const automatic =
    chosen || props.isAfterSale ? undefined : automaticChoice(row, options, props.allowSelf);
  const takeAutomatic = useEffectEvent((option: PassengerOption) =>
    option.type === 'Me' ? choose(option) : props.onPassengerChange(option),
  );
  useEffect(() => {
    if (automatic) takeAutomatic(automatic);
  }, [automatic]);

  const suggested = props.isAfterSale ? optionNamedLike(row, options, buyer) : undefined;

  return (
    <InputSelect
      accessibleRef={ref}
      label={texts.passengerChoice}
      placeholder={suggested ? nameOf(suggested) : texts.selectPassenger}
      selectedValue={fullName(row) || (chosen && nameOf(chosen))}
      errorMessage={props.isMissing ? t('form.errors.mandatory') : undefined}
      disabled={props.editableInputs === false}
      data={options}
      keyExtractor={option => option.id}
      labelExtractor={nameOf}
      renderItem={option => (
        <>
          <Text weight={500}>{nameOf(option)}</Text>
          {option.type === 'New' ? null : (
            <Text size="s" color={grey.darker}>
              {personOf(option, buyer)?.dateOfBirth}
            </Text>
          )}
        </>
      )}
      onChange={choose}
    />
  );
}

import { useErrorText } from '#app/design-system/form/useFieldManager';
import type { IconName } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { type FormApi, InputStep, ItemList, useFieldError, useFormState } from '#app/DesignSystem';
import { useUxTracker } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { type AddableKind, type Additions, errorsWith, type Party } from './passengerCounts';

type Props = {
  form: FormApi<Additions>;
  fieldName: AddableKind;
  iconName: IconName;
  /** Who is on the booking already. */
  initialValues: Party;
  onPressIconInfo(): void;
};

export function PassengerCounterRow({ form, fieldName, initialValues, ...item }: Props) {
  const { t } = useIntl();
  const texts = t(`afterSale.addPassengers.travelers.${fieldName}`);
  const { primary } = useTheme().colors;
  const track = useUxTracker();
  const values = useFormState(form, state => state.values);
  const error = useFieldError(form.paths[fieldName]);
  // The screen reports a party that is too large, with a link for groups.
  const errorText = useErrorText(error === 'maxPAX' ? undefined : error);

  const count = values[fieldName];
  const errorsAt = (next: number) => errorsWith(initialValues, { ...values, [fieldName]: next });

  function change(next: number) {
    if (next < 0) return;

    const errors = errorsAt(next);
    if (errors) form.setErrors({ [fieldName]: errors[fieldName] });
    else form.setFieldValue(fieldName, next);
    if (fieldName === 'nbBabies') track('icon_nimbo_after_sales');
  }

  return (
    <ItemList
      {...item}
      isAddPassenger
      isBold
      isColor
      border="none"
      iconSize="extraLarge"
      iconBackgroundColor={primary.light}
      value={texts.title}
      info={texts.descriptionOfThePlace}
      priceInfo={texts.priceInfoAddPassenger}
      errorLabel={errorText}
      rightElement={
        <InputStep
          isAddPassenger
          testID={fieldName}
          value={count}
          accessibilityLabel={t(`common.travelers.${fieldName}`, { count })}
          accessibilityErrorLabel={errorText}
          minusButtonIsGrayedOut={count <= 0 || !!errorsAt(count - 1)}
          plusButtonIsGrayedOut={!!errorsAt(count + 1)}
          onChange={change}
        />
      }
    />
  );
}

import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { InputSwitch, useFormState } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { changeTravelers, type TravelersForm } from './changeTravelers';
import { PickerRow, RowHeading } from './RowHeading';

type Props = { form: TravelersForm };

export function MilitaryCardRow({ form }: Props) {
  const { title, description } = useIntl().t('journeySearch.travelers.discountCard');
  const isOn = useFormState(form, state => state.values.discountCard);

  return (
    <PickerRow>
      <RowHeading name="discountCard" title={title} isActive={isOn}>
        <Description size="s">{description}</Description>
      </RowHeading>
      <InputSwitch
        checked={isOn}
        accessibilityLabel={title}
        onChange={next => changeTravelers(form, 'discountCard', next)}
      />
    </PickerRow>
  );
}

export function WheelchairRow({ form }: Props) {
  const { title, description, hint } = useIntl().t('journeySearch.travelers.wheelchairUser');
  const { navigate } = useModalNavigation();
  const wheelchairUser = useFormState(form, state => state.values.wheelchairUser);

  const askForDetails = () =>
    navigate('WheelchairUserModal', {
      initialValues: form.getState().values,
      onSubmit: form.setValues,
    });

  const toggle = (isOn: boolean) => {
    if (isOn) askForDetails();
    form.setFieldValue('wheelchairUser', isOn ? 'A' : undefined);
  };

  const heading = (
    <RowHeading name="wheelchairUser" title={title} isActive={!!wheelchairUser}>
      {wheelchairUser ? <Description size="s">{description[wheelchairUser]}</Description> : null}
    </RowHeading>
  );

  return (
    <PickerRow>
      {wheelchairUser ? (
        <Reopener role="button" accessibilityHint={hint} onPress={askForDetails}>
          {heading}
        </Reopener>
      ) : (
        heading
      )}
      <InputSwitch
        checked={!!wheelchairUser}
        accessibilityLabel={title}
        accessibilityHint={hint}
        onChange={toggle}
      />
    </PickerRow>
  );
}

const Description = styled(Text)`
  color: ${activeTheme.colors.grey.darker};
`;

const Reopener = styled(Touchable)`
  flex: 1;
  flex-direction: row;
  align-self: stretch;
`;

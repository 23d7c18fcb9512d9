import { JourneySearchTypes } from '@zenta/core';
import styled, { activeTheme } from '#app/design-system/styling';
import {
  BadgeText,
  type FormApi,
  InputCheckbox,
  InputSelect,
  useFormState,
} from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { TravelersFormValues } from '#app/routes';
import { shrinksParty, type WheelchairAnswers } from './wheelchairAnswers';

type Props = { form: FormApi<WheelchairAnswers>; travelers: TravelersFormValues };

const YES_OR_NO = [true, false];
const PASSENGER_TYPES = [...JourneySearchTypes.ALLOWED_WHEELCHAIR_USERS];

export function WheelchairQuestions({ form, travelers }: Props) {
  const { t } = useIntl();
  const { typeDropdown, adultDropdown, childWarn, cardLabel } = t('common.modal.wheelchairUser');
  const { hasWheelchair, passengerType } = useFormState(form, state => state.values);

  const notice =
    passengerType === 'C' ? (
      <BadgeText badgeType="neutral" size="s" label={childWarn} />
    ) : shrinksParty(travelers, passengerType) ? (
      <BadgeText badgeType="error" size="s" label={t('form.errors.wheelchairUserResetWarning')} />
    ) : null;

  return (
    <Questions>
      <InputSelect
        fieldPath={form.paths.hasWheelchair}
        label={typeDropdown.label}
        placeholder={typeDropdown.placeholder}
        data={YES_OR_NO}
        keyExtractor={answer => answer}
        labelExtractor={answer =>
          answer ? typeDropdown.withWheelchair : typeDropdown.withoutWheelchair
        }
        onChange={() => form.setFieldValue('passengerType', undefined)}
      />
      {hasWheelchair ? (
        <>
          <InputSelect
            fieldPath={form.paths.passengerType}
            label={adultDropdown.label}
            placeholder={typeDropdown.placeholder}
            data={PASSENGER_TYPES}
            keyExtractor={type => type}
            labelExtractor={type => adultDropdown[type]}
          />
          {notice}
        </>
      ) : null}
      {hasWheelchair === undefined ? null : (
        <InputCheckbox
          fieldPath={form.paths.hasDisabilityCard}
          boldLabel={false}
          label={cardLabel}
        />
      )}
    </Questions>
  );
}

const Questions = styled.View`
  gap: ${activeTheme.spaces.s}px;
`;

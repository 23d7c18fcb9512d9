import { Store } from '@zenta/core';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useErrorText } from '#app/design-system/form/useFieldManager';
import { BadgeText, HTML, InputStep, useFieldError, useFormState } from '#app/DesignSystem';
import { useUxTracker } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { changeTravelers, errorsWith, type TravelersForm } from './changeTravelers';
import { PickerRow, RowHeading } from './RowHeading';

type Props = { form: TravelersForm; name: 'adults' | 'children' | 'nbBabies' | 'pets' };

export function TravelerRow({ form, name }: Props) {
  const { t } = useIntl();
  const track = useUxTracker();
  const values = useFormState(form, state => state.values);
  const count = values[name];

  const cms = useSelector(Store.Sale.selectors.passengersDescriptionCmsSelector)[name];
  // The content blocks may have failed to load.
  const title = cms.title || t(`common.travelers.${name}`, { count: 1 });

  const error = useFieldError(form.paths[name]);
  // The banner reports a party that is too large, and a count below zero needs no message.
  const errorText = useErrorText(SILENT_ERRORS.has(error) ? undefined : error);

  const change = (next: number) => {
    if (name === 'nbBabies') track('icon_nimbo_search_engine');
    changeTravelers(form, name, next);
  };

  return (
    <View>
      <PickerRow>
        <RowHeading name={name} title={title} isActive={count > 0}>
          {cms.description ? <HTML source={{ html: cms.description }} tagsStyles={TAGS} /> : null}
        </RowHeading>
        <InputStep
          testID={name}
          value={count}
          accessibilityLabel={t(`common.travelers.${name}`, { count })}
          accessibilityErrorLabel={errorText}
          minusButtonIsGrayedOut={!!errorsWith(values, name, count - 1)}
          plusButtonIsGrayedOut={!!errorsWith(values, name, count + 1)}
          onChange={change}
        />
      </PickerRow>
      <BadgeText
        badgeType="error"
        size="s"
        marginBottom="xs"
        scrollOnMount={false}
        label={errorText}
      />
    </View>
  );
}

const SILENT_ERRORS = new Set<string | undefined>([
  'maxPAX',
  'minChildren',
  'minBabyPassenger',
  'minPets',
]);

const TAGS = { p: { margin: 0 } };

import { type ReactNode, useState } from 'react';
import type { AccordionHandle } from '#app/design-system/folding/AccordionDropdown';
import { Box, Dividers } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import {
  AccordionDropdown,
  BadgeText,
  Button,
  InputRadio,
  InputText,
  useField,
  useFormContext,
} from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { TrafficInfoDestinationField, TrafficInfoStationField, WithHour } from './stationFields';
import {
  emptySearchOn,
  hasNoFieldFilled,
  type TrafficInfoSearchType,
  type TrafficValues,
} from './trafficSearch';

/** Three ways to search, of which one is open at most, and the day. */
export function TrafficInfoSearchForm({
  onTypeChange,
}: {
  onTypeChange(type: TrafficInfoSearchType): void;
}) {
  const texts = useIntl().t('trafficInfo.searchForm');
  const { colors, font } = useTheme();
  const form = useFormContext<TrafficValues>();
  const { paths } = form;
  const origin = useField(paths.origin).value;
  const [sections] = useState(() => new Map<TrafficInfoSearchType, AccordionHandle | null>());
  const [isEmpty, setIsEmpty] = useState(false);

  function switchTo(type: TrafficInfoSearchType) {
    form.resetForm(emptySearchOn(form.getState().values.day));
    setIsEmpty(false);
    onTypeChange(type);
    for (const [other, handle] of sections) if (other !== type) handle?.closeAccordion();
  }

  const section = (type: TrafficInfoSearchType, label: string, fields: ReactNode) => (
    <>
      <AccordionDropdown
        noBlock
        noLayoutDivider
        ref={handle => void sections.set(type, handle)}
        label={label}
        forcedArrowColor={colors.primary.main}
        forcedDividerColor="transparent"
        onChange={isOpen => isOpen && switchTo(type)}
      >
        <Fields paddingTop="xxs" paddingBottom="s">
          {fields}
        </Fields>
      </AccordionDropdown>
      <Dividers.Horizontal />
    </>
  );

  return (
    <>
      {section(
        'itinerary',
        texts.byItineraryLabel,
        <>
          <WithHour>
            <TrafficInfoStationField fieldPath={paths.origin} placeholder={texts.originField} />
          </WithHour>
          <TrafficInfoDestinationField
            fieldPath={paths.destination}
            placeholder={texts.destinationField}
            originStation={origin}
          />
        </>,
      )}
      {section(
        'serviceNumber',
        texts.byTrainNumberLabel,
        <InputText
          canSubmitWithReturnKey
          fieldPath={paths.serviceNumber}
          placeholder={texts.trainNumberField}
          format="number"
          maxLength={4}
          autoCorrect={false}
          inputMode="numeric"
          returnKeyType="search"
        />,
      )}
      {section(
        'station',
        texts.byStationLabel,
        <WithHour>
          <TrafficInfoStationField fieldPath={paths.station} placeholder={texts.byStationField} />
        </WithHour>,
      )}
      <Box marginVertical="s">
        <InputRadio
          isDisplayEllispsis
          fieldPath={paths.day}
          label={texts.whenLabel}
          labelStyle={{ textTransform: 'none', fontSize: font.size.m }}
          options={[
            { key: 'today', label: texts.todayButtonTitle },
            { key: 'tomorrow', label: texts.tomorrowButtonTitle },
          ]}
        />
      </Box>
      <Button
        submit
        big
        block
        label={texts.buttonTitle}
        onPress={() => setIsEmpty(hasNoFieldFilled(form.getState().values))}
      />
      {isEmpty ? (
        <BadgeText
          badgeType="error"
          size="s"
          marginTop="xs"
          scrollOnMount={false}
          label={texts.noFieldFilled}
        />
      ) : null}
    </>
  );
}

const Fields = styled(Box)`
  row-gap: ${activeTheme.spaces.s}px;
`;

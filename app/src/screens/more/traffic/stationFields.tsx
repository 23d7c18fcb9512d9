import { type APITypes, Constants } from '@zenta/core';
import type { PropsWithChildren } from 'react';
import { PickerField } from '#app/components/search/PickerField';
import type { Path } from '#app/design-system/form/paths';
import { Row } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIsLargeType, useTextScale } from '#app/design-system/theme/textScale';
import { InputSelect, useFieldManager, useFieldPaths } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { StationSelectParams } from '#app/routes';
import type { TrafficValues } from './trafficSearch';

type Props = Partial<Pick<StationSelectParams, 'type' | 'originStation'>> & {
  fieldPath: Path<APITypes.StationRecord | undefined>;
  placeholder: string;
};

export function TrafficInfoStationField({
  fieldPath,
  placeholder,
  type = 'origin',
  originStation,
}: Props) {
  const modals = useModalNavigation();
  const { value, setValue, errorMessage, accessibleRef } = useFieldManager(fieldPath);

  const pick = () =>
    modals.navigate('StationSelectModal', {
      type,
      originStation,
      selectedStation: value,
      hideAgglomeration: true,
      hideTopStations: true,
      hideGeolocation: true,
      handleStationChange: setValue,
    });

  return (
    <PickerField
      value={value?.name ?? ''}
      // The placeholder is all that tells the fields apart, and a chosen station replaces it.
      accessibilityLabel={value ? placeholder : undefined}
      {...{ placeholder, errorMessage, accessibleRef }}
      onPress={pick}
    />
  );
}

export const TrafficInfoDestinationField = (props: Props) => (
  <TrafficInfoStationField {...props} type="destination" />
);

const HOURS = Array.from({ length: 24 }, (_, hour) => hour);
const HOUR_WIDTH = 84;
const WHOLE_LINE = { minWidth: '100%' } as const;

/** A field with the hour picker beside it, or below it when the text is large. */
export function WithHour({ children }: PropsWithChildren) {
  const { t } = useIntl();
  const paths = useFieldPaths<TrafficValues>();
  const isStacked = useIsLargeType();

  return (
    <Line wrapped={isStacked}>
      <Wide style={isStacked ? WHOLE_LINE : undefined}>{children}</Wide>
      <Row style={{ width: HOUR_WIDTH * Math.sqrt(useTextScale()) }}>
        <Wide>
          <InputSelect
            fieldPath={paths.time}
            accessibilityLabel={t('trafficInfo.searchForm.hourField')}
            placeholder={Constants.TRAFFIC_INFO_DEFAULT_TIME}
            data={HOURS}
            keyExtractor={hour => `${String(hour).padStart(2, '0')}:00:00`}
            labelExtractor={hour => `${hour}h`}
          />
        </Wide>
      </Row>
    </Line>
  );
}

const Line = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Wide = styled.View`
  flex: 1;
`;

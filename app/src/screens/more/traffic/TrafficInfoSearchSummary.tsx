import { Store, type TrafficInfoTypes } from '@zenta/core';
import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import { Dividers, Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl, useToday } from '#app/intl';
import { dateOf } from './trafficSearch';

type Props = { request: TrafficInfoTypes.TrafficInfoParams; onPress(): void };

export function TrafficInfoSearchSummary({ request, onPress }: Props) {
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;

  return (
    <Band role="button" accessibilityHint={t('common.cta.edit')} onPress={onPress}>
      <Heading centeredAlign>
        <Text size="s" color={grey.darker}>
          {t(`trafficInfo.searchEngine.searchType.${request.type}`)}
        </Text>
        <Icon name="pen24" size={request.type === 'serviceNumber' ? 24 : 16} color={primary.main} />
      </Heading>
      <Line centeredAlign wrapped>
        {request.type === 'serviceNumber' ? (
          <Text weight={500}>{request.serviceNumber}</Text>
        ) : null}
        {request.type === 'station' ? <StationName code={request.station} /> : null}
        {request.type === 'itinerary' ? (
          <>
            <StationName code={request.origin} />
            <Icon name="arrowDoubleHorizontal48" />
            <StationName code={request.destination} />
          </>
        ) : null}
      </Line>
      <TrafficInfoDayLabel date={request.date} />
    </Band>
  );
}

function StationName({ code }: { code: string }) {
  const station = useSelector(Store.Stations.selectors.stationByUICCodeSelector(code));
  return <Text weight={500}>{station?.name}</Text>;
}

function TrafficInfoDayLabel({ date }: { date: string }) {
  const { t } = useIntl();
  const isToday = date === useToday();
  const day = isToday ? 'today' : date === dateOf('tomorrow') && 'tomorrow';

  return (
    <Line>
      {day ? (
        <>
          <Text size="s">{t(`trafficInfo.searchForm.${day}ButtonTitle`)}</Text>
          <Dividers.Vertical />
        </>
      ) : null}
      <Text size="s">{dayjs(date).format('DD/MM/YY')}</Text>
    </Line>
  );
}

const Band = styled(Touchable)`
  row-gap: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xs}px;
  background-color: ${activeTheme.colors.common.white};
`;

const Heading = styled(Row)`
  justify-content: space-between;
`;

const Line = styled(Row)`
  column-gap: ${activeTheme.spaces.xxs}px;
`;

import { type APITypes, Utils } from '@zenta/core';
import { formatAccessibleTime } from '#app/design-system/accessibility/spoken';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { useTravelTimes } from '#app/design-system/hooks/useTravelTimes';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { longDateOf, useIntl } from '#app/intl';
import { connectionText } from './connectionText';
import { type Feedback, FeedbackList } from './FeedbackList';

type Props = {
  serviceInfos: {
    departureStation: { name: string; departureTimestamp?: APITypes.Instant };
    arrivalStation: { name: string; arrivalTimestamp?: APITypes.Instant };
    segments?: readonly unknown[];
  };
  includedList?: readonly Feedback[];
};

export function JourneyRecap({ serviceInfos, includedList }: Props) {
  const { departureStation, arrivalStation, segments } = serviceInfos;
  const { t, currentLocale } = useIntl();
  const { grey } = useTheme().colors;
  const { travelInfo: duration } = useTravelTimes(serviceInfos);

  const day = longDateOf(Utils.clock.inParis(departureStation.departureTimestamp), currentLocale);
  const kind = `${connectionText(t, segments) ?? t('common.directTravel')} - ${duration}`;

  return (
    <Box>
      <Text weight={500}>{capitalizeFirstLetter(day)}</Text>
      <Kind uppercase size="xxs" color={grey.darker}>
        {kind}
      </Kind>
      <Stop name={departureStation.name} at={departureStation.departureTimestamp} />
      <Stop name={arrivalStation.name} at={arrivalStation.arrivalTimestamp} />
      {includedList ? (
        <Box marginTop="xs">
          <FeedbackList title={t('common.includedWithTicket')} feedbacks={includedList} />
        </Box>
      ) : null}
    </Box>
  );
}

function Stop({ name, at }: { name: string; at?: APITypes.Instant }) {
  const time = Utils.clock.inParis(at);
  const line = `${time.format(useIntl().t('common.moment.timeFormat'))} : ${name}`;

  return (
    <Text size="s" accessibilityLabel={`${formatAccessibleTime(time)} : ${name}`}>
      {line}
    </Text>
  );
}

const Kind = styled(Text)`
  margin-top: ${activeTheme.spaces.xs}px;
  margin-bottom: 6px;
`;

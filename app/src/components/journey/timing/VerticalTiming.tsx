import type { APITypes } from '@zenta/core';
import { Box, RoundedBox, Row, Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import styled, { useTheme } from '#app/design-system/styling';
import { ErrorMessageBadge } from '../ErrorMessageBadge';
import { ConnectionBlock, type ConnectionProps } from './ConnectionBlock';
import { DashedTrack, Gutter } from './markers';
import { SegmentCard, type SegmentCardProps } from './SegmentCard';
import { hasConnectionAfter } from './timingModel';

export type VerticalProps = SegmentCardProps &
  ConnectionProps &
  Pick<APITypes.Segment, 'cancelOverrides'> & { isCancelled?: boolean };

/** One train, and the connection that follows it. */
export function VerticalTiming(props: VerticalProps) {
  const { canceledTrain } = useIntl().t('common');
  if (props.presentation !== 'shadowed')
    return (
      <Box>
        <SegmentCard {...props} />
        <AfterFlatCard {...props} />
      </Box>
    );

  const cancellations = props.isCancelled
    ? [{ displayPinkTitle: canceledTrain }]
    : props.cancelOverrides?.filter(({ herited }) => !herited);

  return (
    <Box>
      <Card marginBottom="xxs">
        {cancellations?.map(({ displayPinkTitle = '' }, index) => (
          <Cancellation key={index}>
            <ErrorMessageBadge title={displayPinkTitle} />
          </Cancellation>
        ))}
        <SegmentCard {...props} />
      </Card>
      {hasConnectionAfter(props.rank) ? (
        <Row marginLeft="xs" marginBottom="xxs">
          <DashedTrack />
          <Beside paddingVertical="xs">
            {props.hideAccessPlan ? null : <ConnectionBlock {...props} />}
          </Beside>
        </Row>
      ) : null}
    </Box>
  );
}

function AfterFlatCard(props: VerticalProps) {
  const { rank, hideAccessPlan, arrivalStation } = props;
  const { grey } = useTheme().colors;
  const hasConnection = hasConnectionAfter(rank);

  return (
    <Row>
      {hasConnection ? <DashedTrack /> : <Gutter />}
      {hideAccessPlan ? (
        <Box paddingVertical={hasConnection ? 'xs' : 0} />
      ) : (
        <Beside>
          {arrivalStation.acces ? (
            <Text size="s" color={grey.dark}>
              {arrivalStation.acces}
            </Text>
          ) : null}
          {hasConnection ? (
            <Box marginVertical="xs" paddingLeft="xl">
              <ConnectionBlock
                connectionDuration={props.connectionDuration}
                isConnectionSameStation={props.isConnectionSameStation}
              />
            </Box>
          ) : null}
        </Beside>
      )}
    </Row>
  );
}

const Card = styled(RoundedBox)`
  border-radius: 8px;
`;

const Cancellation = styled.View`
  align-self: flex-start;
  max-width: 100%;
`;

const Beside = styled(Box)`
  flex: 1;
  margin-left: 8px;
`;

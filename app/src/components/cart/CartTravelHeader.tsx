import type { CartDetailsTypes } from '@zenta/core';
import { SegmentsBadge } from '#app/components/journey/SegmentsBadge';
import { SegmentTiming } from '#app/components/journey/timing/SegmentTiming';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { Box, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { DashedRule } from './cartParts';
import { Date } from './Date';

type Props = { cartDetails: Pick<CartDetailsTypes.CartInfos, 'direction' | 'origin' | 'segments'> };

export function CartTravelHeader({ cartDetails: { direction, origin, segments } }: Props) {
  const { t } = useIntl();
  const { grey } = useTheme().colors;

  return (
    <Box>
      <Text role="heading" uppercase size="xs" color={grey.darker}>
        {t(direction === 'inbound' ? 'common.inboundTravel' : 'common.outboundTravel')}
      </Text>
      <Date timestamp={origin.timestamp} />
      <Timetable>
        <SegmentTiming.Horizontal segments={segments} />
        {segments.length > 1 ? (
          <>
            <Box paddingTop="xxs" paddingBottom="xs">
              <SegmentsBadge segments={segments} />
            </Box>
            <SegmentTimingList segments={segments} presentation="shadowed" />
          </>
        ) : null}
        <DashedRule marginVertical="xs" />
      </Timetable>
    </Box>
  );
}

const Timetable = styled.View`
  padding-top: 14px;
`;

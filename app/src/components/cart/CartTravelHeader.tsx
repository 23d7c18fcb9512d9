import type { CartDetailsTypes } from '@zenta/core';
import { Box } from '../../design-system/primitives/Box';
import { Text } from '../../design-system/primitives/Text';
import styled, { useTheme } from '../../design-system/styling';
import { useIntl } from '../../intl';
import { SegmentsBadge } from '../journey/SegmentsBadge';
import { SegmentTiming } from '../journey/timing/SegmentTiming';
import { SegmentTimingList } from '../journey/timing/SegmentTimingList';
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

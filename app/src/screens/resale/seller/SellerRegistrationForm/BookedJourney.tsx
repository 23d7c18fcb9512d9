import type { CartDetailsTypes } from '@zenta/core';
import { Date as TravelDate } from '#app/components/cart/Date';
import { Dividers } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { SegmentTiming } from '#app/DesignSystem';

export function BookedJourney({ journey }: { journey: CartDetailsTypes.CartInfos }) {
  const { origin, destination, segments } = journey;

  return (
    <Column>
      <TravelDate timestamp={origin.timestamp} />
      <Dividers.Horizontal />
      <SegmentTiming.Vertical
        presentation="flat"
        departureStation={{ name: origin.name, departureTimestamp: origin.timestamp }}
        arrivalStation={{ name: destination.name, arrivalTimestamp: destination.timestamp }}
        isZentaSlow={segments[0]?.isZentaSlow}
      />
      <Dividers.Horizontal />
    </Column>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xxs}px;
`;

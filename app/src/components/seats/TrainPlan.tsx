import { CarriageFloor, FloorToggle, type SeatMapRenderProps } from '@zenta/seat-map';
import type { Ref } from 'react';
import type { ScrollView } from 'react-native';
import { Row } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { CarriageNavScroller } from './CarriageNavScroller';

type Props = Pick<SeatMapRenderProps, 'floorSelected' | 'carriageSelected'> & {
  carriagesRef: Ref<ScrollView>;
};

/** One floor of a carriage, with the floor switch and the list of carriages beside it. */
export function TrainPlan({ floorSelected, carriageSelected, carriagesRef }: Props) {
  const { t } = useIntl();
  const texts = t('seatMap');

  return (
    <Plan centeredContent paddingLeft="xxs">
      <CarriageFloor
        accessibilityLabel={t(`seatMap.${floorSelected}FloorBlock`, {
          carriageNumber: carriageSelected,
        })}
        wordings={{ ...texts, floorName: texts.floors[floorSelected] }}
      />
      <Side>
        <AsHighAsPlan>
          <FloorToggle
            accessibilityLabel={texts.floorToggle}
            wordings={{ ...texts, ...texts.floors }}
          />
          <CarriageNavScroller
            ref={carriagesRef}
            accessibilityLabel={texts.navigationBlock}
            wordings={texts}
          />
        </AsHighAsPlan>
      </Side>
    </Plan>
  );
}

const Plan = styled(Row)`
  padding-top: 12px;
  padding-bottom: 16px;
`;

const Side = styled.View`
  flex: 1;
  max-width: 104px;
`;

const AsHighAsPlan = styled.View`
  position: absolute;
  inset: 0;
  row-gap: 8px;
`;

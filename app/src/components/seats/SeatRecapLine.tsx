import type { BookingTypes } from '@zenta/core';
import type { SeatMapRenderProps } from '@zenta/seat-map';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { Dividers, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';

type Props = Pick<SeatMapRenderProps, 'colorsBySeatCode'> & {
  seatRecap: BookingTypes.SegmentSeatRecap;
  onEdit?(): void;
  hideAvailableSeat?: boolean;
};

/** The seats on another train of the same journey. */
export function SeatRecapLine({ seatRecap, colorsBySeatCode, onEdit, hideAvailableSeat }: Props) {
  const { t } = useIntl();
  const { primary, grey } = useTheme().colors;
  const { originName, destinationName, isAvailable, seatTypes } = seatRecap;
  if (hideAvailableSeat && isAvailable) return null;

  return (
    <>
      <Line centeredAlign wrapped paddingHorizontal="xs" paddingVertical="xxs">
        <JourneyReminder
          isSmall
          origin={{ name: originName }}
          destination={{ name: destinationName }}
        />
        <Seats centeredAlign>
          {seatTypes.map(({ seatTypeCode, count, iconName = 'seatMapSeat48' }) => (
            <Row key={seatTypeCode} centeredAlign>
              <Text size="s">{`${count}x`}</Text>
              <Icon name={iconName} size={20} color={colorsBySeatCode[seatTypeCode]} />
            </Row>
          ))}
          {isAvailable && seatTypes.length > 0 ? null : (
            <Text size="s" color={grey.darker}>
              {t(isAvailable ? 'seatMap.noSeatChosen' : 'seatMap.noSeatAvailable')}
            </Text>
          )}
          {isAvailable && onEdit ? (
            <IconButton
              icon="pen24"
              color={primary.main}
              accessibilityLabel={t('common.cta.edit')}
              onPress={onEdit}
            />
          ) : null}
        </Seats>
      </Line>
      <Dividers.Horizontal />
    </>
  );
}

const Line = styled(Row)`
  justify-content: space-between;
  column-gap: ${activeTheme.spaces.xxs}px;
  background-color: ${activeTheme.colors.common.white};
`;

const Seats = styled(Row)`
  column-gap: ${activeTheme.spaces.xxs}px;
`;

import type { APITypes, BookingTypes, CartDetailsTypes } from '@zenta/core';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { BoardingReminder } from '#app/design-system/notices/BoardingReminder';
import { InfoBubble } from '#app/design-system/notices/InfoBubble';
import { Box, RoundedBox } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import { TravelRecap } from './TravelRecap';

type Direction = APITypes.Direction;
type ByDirection<Value> = Partial<Record<Direction, Value>>;

type CancellationStatus = {
  isOutboundCancel?: boolean;
  isInboundCancel?: boolean;
  isOutboundSoldOnResale?: boolean;
  isInboundSoldOnResale?: boolean;
};

/** Passed for the whole booking: each block picks its own part. */
export type DirectionsProps = {
  cancellationStatus?: CancellationStatus;
  cancelOverrides?: ByDirection<readonly { messageCancelTravel?: string }[]>;
  serviceInfo?: ByDirection<BookingTypes.ServiceInfoSummary>;
  hasDelayedSegmentLegalInfo?: ByDirection<boolean>;
  showServiceName?: boolean;
  canAddOptions?: ByDirection<boolean>;
  addOptionsActions?: ByDirection<() => void>;
  onAddLuggage?(direction: Direction): void;
  onCancelResale?(direction: Direction): void;
};

type Props = DirectionsProps & {
  way: Direction;
  recap: CartDetailsTypes.CartInfos;
  isAfterSale: boolean;
};

const STATUS_NAMES = { outbound: 'isOutbound', inbound: 'isInbound' } as const;

export function DirectionBlock({ way, recap, cancellationStatus: status = {}, ...props }: Props) {
  const { onAddLuggage, onCancelResale } = props;
  const { t } = useIntl();
  const { primary } = useTheme().colors;

  const isCancelled = status[`${STATUS_NAMES[way]}Cancel`];
  const isResold = status[`${STATUS_NAMES[way]}SoldOnResale`];
  const boardingInfo = recap.segments[0]?.boardingInfo;
  const gapAboveInbound = status.isOutboundCancel ? 's' : 'l';

  return (
    <Box marginTop={way === 'inbound' ? gapAboveInbound : 0}>
      <SectionHeader title={t(`common.${way}Travel`)} containerStyle={CLOSE_TO_CONTENT} />
      {isCancelled ? (
        <InfoBubble infoText={t(isResold ? 'common.tripSoldOnResale' : 'common.canceledTravel')} />
      ) : (
        <JourneyReminder
          centered
          origin={{ name: recap.origin.name }}
          destination={{ name: recap.destination.name }}
          iconColor={primary.main}
        />
      )}
      {props.cancelOverrides?.[way]?.map(({ messageCancelTravel }, index) => (
        <BadgeText
          key={index}
          badgeType="error"
          isMarginTop
          scrollOnMount={!props.isAfterSale}
          label={messageCancelTravel}
        />
      ))}
      {boardingInfo && !isCancelled ? (
        <Box marginTop="xs">
          <BoardingReminder boardingInfo={boardingInfo} />
        </Box>
      ) : null}
      {isCancelled ? null : (
        <RoundedBox marginTop="xs">
          <TravelRecap
            minifyCapable
            direction={way}
            segments={recap.segments}
            date={recap.date}
            total={recap.totalPrice}
            messageCo2={recap.messageCo2}
            isPendingResale={recap.isPendingResale}
            passengersDetails={recap}
            optionsDetails={recap}
            passengersSeatsDetails={recap}
            provisionalPassengersAndOptions={recap.provisionalPassengersAndOptions}
            isAfterSale={props.isAfterSale}
            showServiceName={props.showServiceName}
            serviceInfo={props.serviceInfo?.[way]}
            shouldDisplayDelayedSegment={props.hasDelayedSegmentLegalInfo?.[way]}
            onAddLuggage={onAddLuggage ? () => onAddLuggage(way) : undefined}
            onCancelResale={onCancelResale ? () => onCancelResale(way) : undefined}
            onAddOptionPress={
              props.canAddOptions?.[way] ? props.addOptionsActions?.[way] : undefined
            }
          />
        </RoundedBox>
      )}
    </Box>
  );
}

const CLOSE_TO_CONTENT = { marginBottom: 8 };

import {
  CartSummaryBody,
  type CartSummaryBodyProps,
} from '#app/components/cart-summary/CartSummaryBody';
import type { TotalPrices } from '#app/components/prices/priceLines';
import { SquareButton } from '#app/design-system/buttons/SquareButton';
import { useGreyNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { Box, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { sharing } from '#app/phone/device/sharing';
import { fireAndForget } from '#app/phone/fireAndForget';
import { ConfirmationHeader } from './ConfirmationHeader';
import { DetailsUnavailable } from './DetailsUnavailable';
import { SaveTripBox, type SaveTripProps } from './SaveTripBox';
import { TicketsButton, type TicketsButtonProps, ValidTicketsButton } from './TicketsButton';
import { useAddToCalendar } from './useAddToCalendar';

type Props = Pick<
  CartSummaryBodyProps,
  'bookingStatus' | 'direction' | 'outboundRecap' | 'inboundRecap' | 'cancellationStatus'
> &
  TicketsButtonProps &
  Partial<Pick<SaveTripProps, 'handleSubmit' | 'isTripSaved' | 'savedTrip'>> & {
    bookingNumber?: string;
    totalPrices?: TotalPrices;
    /** The bank has not accepted the payment yet. */
    isPending?: boolean;
    ticketConditions?: string | null;
    shareMessage?: string | null;
    displaySaveTrip?: boolean;
    /** A press on the booking's number. */
    onAction?(): void;
    /** Only if the booking could not be read since it was paid. */
    onRefresh?(): void;
    onBookAgain(): void;
  };

export function BookingConfirmation(props: Props) {
  const { isPending, direction = 'outbound', handleSubmit } = props;
  const { outbound, inbound, totalDiscount, totalVouchers, total } = props.totalPrices ?? {};
  const { t } = useIntl();
  useGreyNavigationBarColor();

  return (
    <ScrollableContainer>
      <Column paddingHorizontal="xs" paddingTop="s">
        <ConfirmationHeader {...props} />
        {props.onRefresh ? (
          <DetailsUnavailable
            text={isPending ? undefined : t('confirmation.detailsFollow')}
            onRefresh={props.onRefresh}
          />
        ) : null}
        {isPending ? (
          <>
            <Text centered>{t('pendingConfirmation.orderDetails')}</Text>
            <ValidTicketsButton {...props} />
            {/* Going back is refused, so the page would otherwise have no way out. */}
            <BookAgain onPress={props.onBookAgain} />
          </>
        ) : (
          <Actions {...props} />
        )}
      </Column>
      <CartSummaryBody
        scope="after-sale"
        state="initial"
        direction={direction}
        bookingStatus={props.bookingStatus}
        outboundRecap={props.outboundRecap}
        inboundRecap={props.inboundRecap}
        cancellationStatus={props.cancellationStatus}
        totalPrices={{
          outbound,
          inbound,
          totalDiscount,
          totalVouchers,
          // Its line says that the total is paid.
          [isPending ? 'initialTotal' : 'total']: total,
        }}
      />
      {props.displaySaveTrip && handleSubmit ? (
        <SaveTripBox {...props} handleSubmit={handleSubmit} />
      ) : null}
    </ScrollableContainer>
  );
}

function Actions({ bookingNumber, shareMessage, ...props }: Props) {
  const texts = useIntl().t('confirmation.actions');
  const { grey } = useTheme().colors;
  const { addEventsToCalendar } = useAddToCalendar({
    cartRecap: { outbound: props.outboundRecap, inbound: props.inboundRecap },
    bookingNumber,
  });

  const share = () => {
    if (shareMessage) fireAndForget(() => sharing.share(shareMessage), 'The trip was not shared');
  };

  return (
    <>
      <TicketsButton {...props} />
      <SquareButton
        outlined
        testID="addToCalendar"
        icon="calendarMonth16"
        leftContents={texts.addToCalendar}
        onPress={addEventsToCalendar}
      />
      <SquareButton
        outlined
        testID="shareBooking"
        icon="share16"
        leftContents={texts.shareMyBooking}
        onPress={share}
      />
      <BookAgain onPress={props.onBookAgain} />
      {props.ticketConditions ? (
        <Text centered size="s" color={grey.darker}>
          {props.ticketConditions}
        </Text>
      ) : null}
    </>
  );
}

function BookAgain({ onPress }: { onPress(): void }) {
  const { t } = useIntl();
  return (
    <SquareButton
      outlined
      testID="bookAgain"
      icon="arrowCircle16"
      leftContents={t('confirmation.actions.bookAgain')}
      onPress={() => onPress()}
    />
  );
}

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;

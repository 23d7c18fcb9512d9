import { useIsFocused } from '@react-navigation/native';
import type { CartDetailsTypes } from '@zenta/core';
import { useEffect } from 'react';
import { useStableValue } from '#app/design-system/hooks/useStableValue';
import { HTML } from '#app/design-system/html/HTML';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { RoundedBox, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import { trackTicketsShown } from '#app/tracking/push/tripEvents';
import { TicketCard, type TicketCardProps } from './TicketCard';
import { type BookingAccess, useBackToBooking } from './useBackToBooking';
import { useFullBrightness } from './useFullBrightness';
import type { PkPassesGetter } from './usePkPassesGetter';
import { WalletPassesBlock } from './WalletPassesBlock';

type Cart = CartDetailsTypes.CartInfos;

type Props = TicketCardProps &
  BookingAccess & {
    /** The recap of the direction that is shown. */
    cartRecap?: Cart;
    inboundRecap?: Cart;
    /** HTML. */
    covidHealthPassCms?: string;
    pkPassesGetter?: PkPassesGetter;
  };

/** The tickets of one direction. */
export function Tickets(props: Props) {
  const { cartRecap, inboundRecap, covidHealthPassCms, pkPassesGetter, ...booking } = props;
  const { t } = useIntl();
  const backToBooking = useBackToBooking(booking);
  useFullBrightness(useIsFocused());
  useDownloadEvent(cartRecap, inboundRecap);

  if (cartRecap?.state === 'Cancelled')
    return (
      <Page padding="xs">
        <RoundedBox>
          <Text centered>{t('common.canceledTravel')}</Text>
        </RoundedBox>
      </Page>
    );

  return (
    <Page padding="xs">
      {covidHealthPassCms ? <HealthNotice html={covidHealthPassCms} /> : null}
      {pkPassesGetter ? <WalletPassesBlock pkPassesGetter={pkPassesGetter} /> : null}
      {cartRecap ? (
        <>
          <JourneyReminder
            centered
            origin={{ name: cartRecap.origin.name }}
            destination={{ name: cartRecap.destination.name }}
          />
          <TicketCard {...booking} segments={cartRecap.segments} />
        </>
      ) : null}
      <Link centered onPress={backToBooking}>
        {t('tickets.gotBackToBooking')}
      </Link>
    </Page>
  );
}

/** The outbound page reports the whole trip. */
function useDownloadEvent(shown?: Cart, inbound?: Cart) {
  const trip = useStableValue({ shown, inbound });

  useEffect(() => {
    if (trip.shown?.direction === 'outbound') trackTicketsShown(trip.shown, trip.inbound);
  }, [trip]);
}

function HealthNotice({ html }: { html: string }) {
  const { colors, font } = useTheme();

  return (
    <BadgeText badgeType="warning" paddingTop="xxxs">
      <HTML
        source={{ html }}
        tagsStyles={{ a: { color: colors.grey.darker, fontSize: font.size.s } }}
      />
    </BadgeText>
  );
}

// Close together, so that the whole code is in sight without scrolling.
const Page = styled(ScrollableContainer)`
  row-gap: ${activeTheme.spaces.xxs}px;
`;

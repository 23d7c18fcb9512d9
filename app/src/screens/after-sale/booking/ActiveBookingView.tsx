/*
 * Renders the page of one booking: its number, the notices that concern it, the recap of the trip
 * and the buttons for what can be done with it. What is shown comes from the after-sale store
 * through selectors, while the number comes as a prop. `useActions` gathers the data and handlers
 * of the buttons in two groups, which the view spreads into the components above and below the
 * recap.
 */
import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useAddToCalendar } from '#app/components/confirmation/useAddToCalendar';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { ScrollableContainer, SmallLoader } from '#app/DesignSystem';
import { useAfterSalesNavigation } from '#app/Hooks';
import { BookingActions } from './actions/BookingActions';
import { UrgentBookingActions } from './actions/UrgentBookingActions';
import { BookingDownload } from './BookingDownload';
import { BookingNumber, CopiedToast, useCopy } from './BookingNumber';
import {
  BlockedTooManyItems,
  CancellationNotices,
  SavedCopyNotice,
  TicketConditions,
} from './notices';
import { TripRecap } from './TripRecap';
import { useChangeStart } from './useChangeStart';
import { useModalAndReload } from './useModalAndReload';

const { selectors } = Store.AfterSale;

/**
 * One running request out of the three is enough. The array is new on each call, but the result is
 * a boolean, so `useSelector` renders again just when it flips, not on every change of the store.
 */
const isBusySelector = (state: CommonTypes.RootState) =>
  [
    selectors.authStatusSelector(state),
    selectors.bookingStatusSelector(state),
    selectors.journeySearchStatusSelector(state),
  ].includes('loading');

export function ActiveBookingView({ bookingNumber }: { bookingNumber: string }) {
  const isBusy = useSelector(isBusySelector);
  const ticketConditions = useSelector(selectors.messageTicketConditionsSelector);
  const bookingDownload = useSelector(selectors.bookingDownloadSelector);
  const isBlocked = useSelector(selectors.isBlockedTooManyItemsSelector);
  // `urgent.cancelOverrides` serves twice: for the notices at the top and for the urgent buttons.
  const { urgent, regular } = useActions(bookingNumber);
  // Held at this level because the button sits inside the scrolling head, while the toast is drawn
  // beside the scroll container and so stays in place when the page scrolls.
  const { isCopied, copy } = useCopy(bookingNumber);

  return (
    <>
      <ScrollableContainer paddingVertical="s">
        <SmallLoader active={isBusy} marginBottom="xs" />
        <Head paddingHorizontal="xs">
          <BookingNumber bookingNumber={bookingNumber} onCopy={copy} />
          <SavedCopyNotice />
          {ticketConditions ? <TicketConditions ticketConditions={ticketConditions} /> : null}
          <CancellationNotices cancelOverrides={urgent.cancelOverrides} />
          <BookingDownload bookingDownload={bookingDownload} />
          {isBlocked ? <BlockedTooManyItems /> : null}
          <UrgentBookingActions {...urgent} />
        </Head>
        <TripRecap bookingNumber={bookingNumber} />
        <BookingActions {...regular} />
      </ScrollableContainer>
      {isCopied ? <CopiedToast /> : null}
    </>
  );
}

/**
 * Calls hooks while it builds its object literals. Each entry must therefore stay unconditional,
 * or the order of hooks would change between renders.
 */
function useActions(bookingNumber: string) {
  const afterSales = useAfterSalesNavigation();
  const { startAt } = useChangeStart();
  const cartRecap = useSelector(selectors.cartRecapSelector);
  const rebookOverrides = useSelector(selectors.rebookOverridesSelector);
  const { addEventsToCalendar } = useAddToCalendar({ cartRecap, bookingNumber });

  // What both groups need. For `rebookOverride`, an undefined outbound with an inbound of `[]`
  // gives `[]` from `??`, and `!![]` is true; with neither defined the result is false. A test on
  // the length would lose the first case.
  const shared = {
    bookingRules: useSelector(selectors.bookingRulesSelector),
    exchangeButtonFee: useSelector(selectors.messageExchangeButtonSelector),
    // An empty list counts: the journey is disrupted, only without conditions of its own.
    rebookOverride: !!(rebookOverrides.outbound ?? rebookOverrides.inbound),
    handleModalAction: useModalAndReload(bookingNumber),
  };

  return {
    urgent: {
      ...shared,
      bookingCanBeCancelled: useSelector(selectors.bookingCanBeCancelledSelector),
      cancelOverrides: useSelector(selectors.cancelOverridesSelector),
      stayOverride: useSelector(selectors.stayOverrideSelector),
    },
    regular: {
      ...shared,
      displayActions: useSelector(selectors.displayActionsSelector),
      shareMessage: useSelector(selectors.bookingConfirmationInfos).shareMessage,
      addEventsToCalendar,
      myVouchersOnPress: () => afterSales.navigate('Vouchers'),
      // This shortcut and the next differ in the step and the flag that they give to `startAt`;
      // the vouchers are a plain navigation.
      updatePassengerInfoOnPress: () => startAt('contact', { requiresContactUpdate: true }),
      addPassengerOnPress: () => startAt('add-passengers', { requiresAddingPassengers: true }),
    },
  };
}

/**
 * The space is a gap of the container, not a margin of the children, because some of them are
 * null: a child that is not rendered then leaves no empty space.
 */
const Head = styled(Box)`
  row-gap: ${activeTheme.spaces.xs}px;
`;

import { Store, Utils } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { useModalNavigation } from '#app/Hooks';

const { actions, selectors } = Store.AfterSale;
const { hasSelectedTripPendingResale, hasSelectedTripPendingResaleBothWay } = Utils.booking;

/** Starts the exchange of the chosen journeys. It warns first if a seat is on offer for resale. */
export function useExchangeStart(chosen: { outboundExchange: boolean; inboundExchange: boolean }) {
  const { outboundExchange, inboundExchange } = chosen;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { goToStepAfter } = usePathNavigation();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const resale = useSelector(selectors.bookingVedereviroSelector);

  // Opening the step closes the modal. Closing it first would let the page below reset the path.
  const openFirstStep = () =>
    goToStepAfter('details', {
      direction: outboundExchange ? 'outbound' : 'inbound',
      alsoSearchInbound: outboundExchange && inboundExchange,
      isExchangeTunnel: true,
    });

  const handleContinue = () => {
    if (bookingNumber && hasSelectedTripPendingResaleBothWay(resale, chosen))
      dispatch(
        actions.sellerCancelRegistration({
          bookingNumber,
          data: { inbound: true, outbound: true },
        }),
      );
    dispatch(
      actions.applyTicketPath(
        { requiresOutboundExchange: outboundExchange, requiresInboundExchange: inboundExchange },
        openFirstStep,
      ),
    );
  };

  return () =>
    hasSelectedTripPendingResale(resale, chosen)
      ? modals.navigate('ConfirmSellerExchangeModal', { handleContinue })
      : handleContinue();
}

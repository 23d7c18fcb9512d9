import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useAfterSalesNavigation, useEffectOnChange } from '#app/Hooks';
import type { AfterSalesRoutes } from '#app/routes';
import { useChangeStart } from '../useChangeStart';
import {
  DeepLinkAction,
  getTicketPathFromDeepLinkAction,
  withOptionsForUpgrades,
} from './linkActions';

const { actions, selectors } = Store.AfterSale;

type Params = AfterSalesRoutes['Booking'];

/**
 * Opens the booking of a link, and then starts the action that the link asks for. The action is
 * dropped when the traveller leaves the page first.
 */
export function useBookingLink(params: Params) {
  const dispatch = useDispatch();
  const follow = useLinkAction();
  const [handledParams, setHandledParams] = useState<Params>();
  const [waitingAction, setWaitingAction] = useState<string>();
  const isDue = useSelector(
    waitingAction === DeepLinkAction.VOUCHER ? isLoggedInSelector : isLoadedWithOffersSelector,
  );
  const dueAction = isDue ? waitingAction : undefined;

  // Each link brings new parameters, so the same link works a second time.
  useEffectOnChange(params, () => {
    const { encryptedData, action } = params ?? {};
    if (!encryptedData) return;

    dispatch(actions.resetAfterSale());
    dispatch(actions.loginByDeeplink({ encryptedData }));
    setHandledParams(params);
    setWaitingAction(action);
  });

  useFocusEffect(useCallback(() => () => setWaitingAction(undefined), []));

  useEffectOnChange(dueAction, () => {
    if (!dueAction) return;
    setWaitingAction(undefined);
    follow(dueAction);
  });

  return { isStarting: !!params?.encryptedData && handledParams !== params };
}

/** The vouchers' page loads by itself once the booking is there. */
const isLoggedInSelector = (state: CommonTypes.RootState) => !!selectors.tokenSelector(state);

/** The offers say whether seats can be changed, and whether an exchange has a step for options. */
const isLoadedWithOffersSelector = (state: CommonTypes.RootState) =>
  selectors.bookingStatusSelector(state) === 'success' &&
  selectors.optionsStatusSelector('outbound')(state) !== 'loading' &&
  selectors.optionsStatusSelector('inbound')(state) !== 'loading';

function useLinkAction() {
  const store = useStore<CommonTypes.RootState>();
  const afterSales = useAfterSalesNavigation();
  const { startAfter } = useChangeStart();

  return (action: string) => {
    const state = store.getState();
    const { outbound } = selectors.cartRecapSelector(state);
    const outcome = getTicketPathFromDeepLinkAction({
      action,
      bookingRules: selectors.bookingRulesSelector(state),
      canChangeOutboundSeat: selectors.canChangeSeatsSelector('outbound')(state),
      canChangeInboundSeat: selectors.canChangeSeatsSelector('inbound')(state),
    });
    if (outcome.goTo === 'Vouchers') return afterSales.navigate('Vouchers');

    // The page is already leading to that payment, and a booking holds one change at a time.
    const awaitsPayment =
      selectors.bookingIsCRCPendingSelector(state) ||
      selectors.bookingIsPaymentPendingSelector(state);
    if (!outcome.goTo || awaitsPayment) return;

    const { goTo: _, ...rules } = outcome;
    startAfter('details', withOptionsForUpgrades(rules), {
      isExchangeTunnel: rules.requiresOutboundExchange || rules.requiresInboundExchange,
      departure: outbound?.origin.name,
      arrival: outbound?.destination.name,
    });
  };
}

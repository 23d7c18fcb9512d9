import { NavigationContainerRefContext, useFocusEffect } from '@react-navigation/native';
import type { Action } from '@reduxjs/toolkit';
import { type CommonTypes, Store } from '@zenta/core';
import { use, useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import {
  useAfterSalesNavigation,
  useModalNavigation,
  useNavigationHelpers,
  useSalesNavigation,
} from '#app/design-system/navigation';
import { useAfterPayment } from '#app/navigation/afterPayment';
import { onAction } from '#app/navigation/store/actionListeners';
import { appWindow } from '#app/phone/window/appWindow';

const { AfterSale, Sale, User } = Store;

export function useSessionAndBookingWatchers() {
  useBookingExpiryWatcher();
  useShortSessionWatcher();
  useLostSessionWatcher();
  useEndOfPayments();
  useLatePayments();
}

/** The pages of a sale that holds seats. */
const HOLDING = [
  'PackageSelection',
  'OptionsSelection',
  'ContactForm',
  'SeatMap',
  'CartSummary',
  'Payment',
  'VedereviroProposal',
];

type Stack = { name: string; state?: { routes: { name: string }[] } };

const isHeldSale = ({ name, state }: Stack) =>
  name === 'Sales' && !!state?.routes.some(page => HOLDING.includes(page.name));

/** What was bought can be looked at, and shown to an inspector, without a session. */
const isPurchase = ({ state }: Stack) =>
  ['BookingConfirmation', 'Tickets'].includes(state?.routes.at(-1)?.name ?? '');

/** Whether such a stack is in front, at most below a modal. */
function useIsInFront(isMeant: (stack: Stack) => boolean) {
  const navigation = use(NavigationContainerRefContext);

  return useSyncExternalStore(
    useCallback(onChange => navigation?.addListener('state', onChange) ?? (() => {}), [navigation]),
    () => {
      const stack = navigation
        ?.getRootState()
        ?.routes.filter(({ state }) => state)
        .at(-1);
      return !!stack && isMeant(stack);
    },
  );
}

/** Once the traveller has left the sale, its seats run out in silence. */
function useBookingExpiryWatcher() {
  const { isOpen, resetToSales } = useNavigationHelpers();
  const isInFront = useIsInFront(isHeldSale);
  const isNearlyOver = useSelector(Sale.selectors.bookingExpiryStatusSelector) === 'nearlyExpired';
  const [isOver, setOver] = useState(false);
  useCheckInForeground(Sale.actions.watchBooking);
  useModalWhen(isInFront && isNearlyOver, 'RefreshBookingModal');

  useEffect(
    () =>
      onAction(action => {
        // Another page may cover the sale by then.
        if (Sale.actions.updateExpiryStatus.match(action))
          setOver(action.payload === 'expired' && isOpen('Sales'));
      }),
    [isOpen],
  );
  useFocusEffect(useCallback(() => setOver(false), []));
  useEffect(() => {
    // The modal says it, and leads home itself.
    if (isInFront && isOver && !isOpen('SeatsGoneModal')) resetToSales();
  }, [isInFront, isOver, isOpen, resetToSales]);
}

/** On the tabs nothing is being paid any more, however the payment was left. */
function useEndOfPayments() {
  const dispatch = useDispatch();

  useFocusEffect(
    useCallback(() => {
      dispatch(Sale.actions.paymentReset());
      dispatch(AfterSale.actions.paymentReset());
    }, [dispatch]),
  );
}

/**
 * A payment may go through after its page was left, or after the app has given it up. Whoever looks it
 * up, its confirmation opens here.
 */
function useLatePayments() {
  const { navigate: openSale } = useSalesNavigation();
  const { navigate: openChange } = useAfterSalesNavigation();

  useLatePayment(Sale, 'Sales', outcome => openSale('BookingConfirmation', outcome));
  useLatePayment(AfterSale, 'AfterSales', outcome => openChange('BookingConfirmation', outcome));
}

function useLatePayment(
  { actions }: SaleOrAfterSale,
  name: 'Sales' | 'AfterSales',
  openConfirmation: (outcome: { isPaymentPending: boolean }) => void,
) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront(stack => stack.name === name && !isPurchase(stack));
  // A payment under way is followed where it was made.
  const isPaying = useSelector(Store.Payment.selectors.isPayingSelector);
  const isLeft = isInFront && !isPaying;
  const open = useEffectEvent(openConfirmation);

  useEffect(() => {
    if (!isLeft) return;

    const stopListening = onAction(action => {
      if (actions.foundPaid.match(action)) open({ isPaymentPending: !!action.payload.isPending });
    });
    const stopWatching = appWindow.onAppState(
      state => state === 'active' && dispatch(actions.lookUpPayment()),
    );
    return () => {
      stopListening();
      stopWatching();
    };
  }, [isLeft, dispatch, actions]);
}

function useShortSessionWatcher() {
  const isFree = !useIsInFront(isPurchase);
  const isNearlyOver = useSelector(User.selectors.isSessionNearlyExpiredSelector);
  const isOver = useSelector(User.selectors.expiryLogoutSelector);
  useCheckInForeground(User.actions.checkShortSession);
  useModalWhen(isFree && isNearlyOver, 'MaintainSessionModal');
  useModalWhen(isFree && isOver, 'SessionExpiryModal');
}

/**
 * The back end may end a session at any time. A sale goes on, and so does a booking, which its number
 * and e-mail open again. Where that cannot be, the modal covers its pages and offers a way on.
 */
function useLostSessionWatcher() {
  const store = useStore<CommonTypes.RootState>();
  const { navigate } = useModalNavigation();
  const { isOpen } = useNavigationHelpers();
  const navigation = use(NavigationContainerRefContext);
  const afterPayment = useAfterPayment();
  const hadBooking = useSelector(AfterSale.selectors.bookingHasDataSelector);

  // Runs before the next render, so it still knows what the store held before the logout.
  const coverLostPages = useEffectEvent(() => {
    const booking = AfterSale.selectors.bookingSelector(store.getState());
    const isBookingLost = hadBooking && !booking?.customer?.email;
    afterPayment(() => {
      const areLost = isBookingLost && isOpen('AfterSales');
      // It leads only to the tabs, and a new password may end the session of another customer.
      const isSettingPassword = navigation?.getCurrentRoute()?.name === 'ResetPassword';
      if (areLost && !isSettingPassword && !isOpen('SessionExpiryModal'))
        navigate('SessionExpiryModal');
    });
  });

  useEffect(() => onAction(action => User.actions.logout.match(action) && coverLostPages()), []);
}

/** Timers are paused in the background, so the check restarts whenever the app resumes. */
function useCheckInForeground(check: () => Action) {
  const dispatch = useDispatch();

  useEffect(() => {
    let last = appWindow.appState();
    dispatch(check());
    return appWindow.onAppState(state => {
      if (state === 'active' && last !== 'active') dispatch(check());
      last = state;
    });
  }, [dispatch, check]);
}

function useModalWhen(
  isDue: boolean,
  name: 'RefreshBookingModal' | 'MaintainSessionModal' | 'SessionExpiryModal',
) {
  const { navigate } = useModalNavigation();
  const afterPayment = useAfterPayment();

  useEffect(() => {
    if (isDue) return afterPayment(() => navigate(name));
  }, [isDue, navigate, name, afterPayment]);
}

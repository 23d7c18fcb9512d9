import type { Action } from '@reduxjs/toolkit';
import { Store } from '@zenta/core';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { onAction } from '#app/navigation/store/actionListeners';
import { appWindow } from '#app/phone/window/appWindow';

const { AfterSale, Sale, User } = Store;

export function useSessionAndBookingWatchers() {
  useBookingExpiryWatcher();
  useShortSessionWatcher();
  useLostSessionWatcher();
}

function useBookingExpiryWatcher() {
  const dispatch = useDispatch();
  const { resetToSales } = useNavigationHelpers();
  useCheckInForeground(Sale.actions.watchBooking);
  useModalWhen(
    useSelector(Sale.selectors.bookingExpiryStatusSelector) === 'nearlyExpired',
    'RefreshBookingModal',
  );

  useEffect(
    () =>
      onAction(action => {
        if (!Sale.actions.updateExpiryStatus.match(action) || action.payload !== 'expired') return;
        dispatch(Sale.actions.resetBooking());
        resetToSales();
      }),
    [dispatch, resetToSales],
  );
}

function useShortSessionWatcher() {
  useCheckInForeground(User.actions.checkShortSession);
  useModalWhen(useSelector(User.selectors.isSessionNearlyExpiredSelector), 'MaintainSessionModal');
  useModalWhen(useSelector(User.selectors.expiryLogoutSelector), 'SessionExpiryModal');
}

/**
 * The back end may end a session at any time, and the logout that follows clears the open booking.
 * Its pages would be left empty, so the modal covers them and offers a way on.
 */
function useLostSessionWatcher() {
  const { navigate } = useModalNavigation();
  const { isOpen } = useNavigationHelpers();
  const hasSale = !!useSelector(Sale.selectors.bookingNumberSelector);
  const hasBooking = useSelector(AfterSale.selectors.bookingHasDataSelector);

  // Runs before the next render, so it sees what the store held before the logout.
  const coverEmptyPages = useEffectEvent(() => {
    const isEmptied = (hasSale && isOpen('Sales')) || (hasBooking && isOpen('AfterSales'));
    if (isEmptied && !isOpen('SessionExpiryModal')) navigate('SessionExpiryModal');
  });

  useEffect(() => onAction(action => User.actions.logout.match(action) && coverEmptyPages()), []);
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

  useEffect(() => {
    if (isDue) navigate(name);
  }, [isDue, navigate, name]);
}

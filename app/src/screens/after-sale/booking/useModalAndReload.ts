import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useBookingLoadFailure } from '#app/components/bookings/useVedereviroErrorHandler';
import { hasFailed } from '#app/components/requests/requestResult';
import { useIsOnTop, useModalNavigation } from '#app/Hooks';
import type { FullTrainError } from '#app/routes';

const { actions } = Store.AfterSale;

type Train = [direction: APITypes.Direction, segmentIndex: number];

type BookingModal =
  | 'TicketExchangeModal'
  | 'RefundByVoucherModal'
  | 'SellerRegistrationFormModal'
  | 'AskAssistanceModal';

type ModalAction =
  | [name: BookingModal]
  | [name: 'ChangeStationsModal', ...Train]
  | [name: 'ConfirmStayOverrideModal', ...Train]
  | [name: 'FullServicesModal', ...Train, errorType: FullTrainError];

export type HandleModalAction = (...action: ModalAction) => void;

/** Opens a modal of the booking's page. For a modal about the whole booking, it also reloads it. */
export function useModalAndReload(bookingNumber: string): HandleModalAction {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const showFailure = useBookingLoadFailure();
  const isOnTop = useIsOnTop();

  const reloadFor = (modal: BookingModal) =>
    dispatch(
      actions.fetchBooking(bookingNumber, result => {
        if (hasFailed(result) && isOnTop(modal)) showFailure(result);
      }),
    );

  return (...[name, direction, segmentIndex, errorType]) => {
    // A slow check of the train can end when the traveller has gone on to another screen.
    if (!isOnTop('Booking')) return;

    switch (name) {
      case 'ChangeStationsModal':
        dispatch(actions.fetchStations(direction, segmentIndex));
        return modals.navigate(name, { direction, segmentIndex });
      case 'ConfirmStayOverrideModal':
        return modals.navigate(name, { direction, segmentIndex });
      case 'FullServicesModal':
        return modals.navigate(name, { direction, segmentIndex, errorType });
      default:
        // First, so that an immediate error opens above it.
        modals.navigate(name);
        reloadFor(name);
    }
  };
}

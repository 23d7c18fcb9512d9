import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useBookingLoadFailure } from '../../../components/bookings/useVedereviroErrorHandler';
import { hasFailed } from '../../../components/failures/requestResult';
import { useIsMounted } from '../../../design-system/hooks/useIsMounted';
import { useModalNavigation } from '../../../Hooks';
import type { FullTrainError } from '../../../routes';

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

/** Opens a modal of the booking's page. One about the whole booking gets it freshly loaded. */
export function useModalAction(bookingNumber: string): HandleModalAction {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const showFailure = useBookingLoadFailure();
  const isMounted = useIsMounted();

  const reload = () =>
    dispatch(
      actions.fetchBooking(bookingNumber, result => {
        if (hasFailed(result) && isMounted()) showFailure(result);
      }),
    );

  return (...[name, direction, segmentIndex, errorType]) => {
    if (!isMounted()) return;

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
        reload();
    }
  };
}

import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useBookingLoadFailure } from '#app/components/bookings/useVedereviroErrorHandler';
import { hasFailed } from '#app/components/requests/requestResult';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useAfterSalesNavigation, useIsOnTop } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function SellerConfirmCancelRegistrationModal({
  route,
}: ModalProps<'SellerConfirmCancelRegistrationModal'>) {
  const { bookingNumber } = route.params;
  const { title, description, back } = useIntl().t('common.modal.sellerConfirmCancelRegistration');
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();
  const isOnTop = useIsOnTop();

  const reload = () =>
    dispatch(
      Store.AfterSale.actions.fetchBooking(bookingNumber, result => {
        if (hasFailed(result) && isOnTop('Booking')) showFailure(result);
      }),
    );
  const showBooking = () => {
    afterSales.navigate('Booking', { bookingNumber });
    reload();
  };

  return (
    <ResaleDialog icon="validCheck48" title={title} paragraphs={[description]} onEscape={reload}>
      <Button label={back} onPress={showBooking} />
    </ResaleDialog>
  );
}

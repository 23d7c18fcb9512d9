import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useBookingLoadFailure } from '../../../components/bookings/useVedereviroErrorHandler';
import { hasFailed } from '../../../components/failures/requestResult';
import { ResaleDialog } from '../../../components/resale/ResaleDialog';
import { Button } from '../../../DesignSystem';
import { useAfterSalesNavigation } from '../../../Hooks';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

export function SellerConfirmCancelRegistrationModal({
  route,
}: ModalProps<'SellerConfirmCancelRegistrationModal'>) {
  const { bookingNumber } = route.params;
  const { title, description, back } = useIntl().t('common.modal.sellerConfirmCancelRegistration');
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();

  const reload = () =>
    dispatch(
      Store.AfterSale.actions.fetchBooking(bookingNumber, result => {
        if (hasFailed(result)) showFailure(result);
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

import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { useBookingReturn } from '../useBookingReturn';

const { actions, selectors } = Store.AfterSale;

export function ConfirmSellerRegistration() {
  const { title, content, back } = useIntl().t('common.modal.sellerConfirmation');
  const dispatch = useDispatch();
  const returnToBooking = useBookingReturn();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);

  const reload = () => {
    if (bookingNumber) dispatch(actions.fetchBookingWithoutRevert(bookingNumber));
  };
  const showBooking = () => {
    reload();
    returnToBooking();
  };

  return (
    <ResaleDialog icon="validCheck48" title={title} paragraphs={content} onEscape={reload}>
      <Button label={back} onPress={showBooking} />
    </ResaleDialog>
  );
}

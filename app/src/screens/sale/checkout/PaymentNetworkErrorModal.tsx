import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { PaymentProblem } from './PaymentProblem';

/** The payment may have been taken, so the way out does not lead back to the card form. */
export function PaymentNetworkErrorModal({
  route: { params },
}: ModalProps<'PaymentNetworkErrorModal'>) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();
  const texts = t('common.modal.paymentNetworkError');

  const leave = () => {
    // Otherwise the traveller would later be asked to extend the hold of a booking that may be paid.
    if (!params.isAfterSale) dispatch(Store.Sale.actions.resetBooking());
    tabs.navigate('SearchEngine', {});
  };

  return (
    <PaymentProblem
      icon="networkError"
      title={texts.title}
      description={params.isAfterSale ? texts.changeDescriptions : texts.descriptions}
      closeButton={t('common.cta.ok')}
      onLeave={leave}
    />
  );
}

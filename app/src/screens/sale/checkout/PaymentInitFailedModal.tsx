import { useIntl } from '#app/intl';
import { PaymentProblem } from './PaymentProblem';

export function PaymentInitFailedModal() {
  return <PaymentProblem icon="networkError" {...useIntl().t('common.modal.paymentInitError')} />;
}

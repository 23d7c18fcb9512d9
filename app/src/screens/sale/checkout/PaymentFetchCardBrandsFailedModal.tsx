import { useIntl } from '#app/intl';
import { PaymentProblem } from './PaymentProblem';

export function PaymentFetchCardBrandsFailedModal() {
  const texts = useIntl().t('common.modal.paymentFetchCardBrandsError');
  return <PaymentProblem icon="alert48" {...texts} />;
}

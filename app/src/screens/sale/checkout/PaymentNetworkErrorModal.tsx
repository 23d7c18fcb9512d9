import { useRootTabNavigation } from '../../../design-system/navigation';
import { useIntl } from '../../../intl';
import { PaymentProblem } from './PaymentProblem';

/** The payment may have been taken, so the way out does not lead back to the card form. */
export function PaymentNetworkErrorModal() {
  const { t } = useIntl();
  const tabs = useRootTabNavigation();
  const { title, descriptions } = t('common.modal.paymentNetworkError');

  return (
    <PaymentProblem
      icon="networkError"
      title={title}
      description={descriptions}
      closeButton={t('common.cta.ok')}
      onLeave={() => tabs.navigate('SearchEngine', {})}
    />
  );
}

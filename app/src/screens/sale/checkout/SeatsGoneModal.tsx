import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useRootTabNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { PaymentProblem } from './PaymentProblem';

export function SeatsGoneModal() {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();

  const leave = () => {
    dispatch(Store.Sale.actions.resetBooking());
    tabs.navigate('SearchEngine', {});
  };

  return (
    <PaymentProblem
      icon="alert48"
      {...t('common.modal.seatsGone')}
      closeButton={t('common.cta.ok')}
      onLeave={leave}
    />
  );
}

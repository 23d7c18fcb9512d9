import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useAfterSalesNavigation, useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { PaymentProblem } from './PaymentProblem';

/** The booking holds something else than the traveller has agreed to. */
export function CartChangedModal({ navigation, route }: ModalProps<'CartChangedModal'>) {
  const { t } = useIntl();
  const { isAfterSale } = route.params;
  const sales = useSalesNavigation();
  const afterSales = useAfterSalesNavigation();
  const isExchangeTunnel = useSelector(Store.AfterSale.selectors.isExchangeTunnelSelector);

  function openCart() {
    if (isAfterSale === undefined) navigation.goBack();
    else if (isAfterSale) afterSales.navigate('CartSummary', { isExchangeTunnel });
    else sales.navigate('CartSummary', {});
  }

  return (
    <PaymentProblem
      icon="alert48"
      {...t('common.modal.cartChanged')}
      closeButton={t('common.cta.ok')}
      onLeave={openCart}
    />
  );
}

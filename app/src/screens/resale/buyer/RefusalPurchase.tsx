import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useModalNavigation, useSalesNavigation, useStayWhile } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useDecline } from './useDecline';

export function RefusalPurchase({ route }: ModalProps<'RefusalPurchaseModal'>) {
  const { matchingId, token, funnelType } = route.params;
  const { t } = useIntl();
  const { title, description, button } = t('common.modal.vedereviro.buyerRefusalRepurchaseTicket');
  const modals = useModalNavigation();
  const sales = useSalesNavigation();
  const decline = useDecline();
  const isDeclining = useSelector(Store.Sale.selectors.vedereviroIsLoadingSelector);

  // Closed before the response, it would leave the buyer on a proposal that has nothing to show.
  useStayWhile(isDeclining);

  const refuse = () => {
    if (!matchingId) return modals.navigate('ErrorModal', { cause: 'rules' });
    decline({ matchingId, token }, () =>
      sales.navigate('VedereviroRefusalConfirmation', { funnelType }),
    );
  };

  return (
    <ResaleDialog icon="alert48" title={title} paragraphs={[description]}>
      <Button label={button.ok} loading={isDeclining} onPress={refuse} />
      <Button
        outlined
        label={button.close}
        disabled={isDeclining}
        onPress={() => modals.goBack()}
      />
    </ResaleDialog>
  );
}

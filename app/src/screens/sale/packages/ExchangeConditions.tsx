import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '#app/components/modals/BlockModal';
import { useIntl } from '#app/intl';

export function ExchangeConditions() {
  const { t } = useIntl();
  const content = useSelector(Store.Sale.selectors.exchangeConditionsContentBlocCmsSelector);

  return (
    <BlockModal
      icon="ticket48"
      title={t('common.modal.exchangeConditions.title')}
      content={content}
    />
  );
}

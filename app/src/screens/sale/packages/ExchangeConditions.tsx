import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '../../../components/modals/BlockModal';
import { useIntl } from '../../../intl';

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

import { Link } from '../../design-system/links/Link';
import { useModalNavigation } from '../../design-system/navigation';
import { useIntl } from '../../intl';

export function ExchangeConditionsLink() {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();

  return (
    <Link centered onPress={() => navigate('ExchangeConditionsModal')}>
      {t('common.modal.exchangeConditions.title')}
    </Link>
  );
}

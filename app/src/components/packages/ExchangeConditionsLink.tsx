import { Link } from '#app/design-system/links/Link';
import { useModalNavigation } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';

export function ExchangeConditionsLink() {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();

  return (
    <Link centered onPress={() => navigate('ExchangeConditionsModal')}>
      {t('common.modal.exchangeConditions.title')}
    </Link>
  );
}

import { BadgeText } from '../../../../DesignSystem';
import { useIntl } from '../../../../intl';

export function RequestFailed() {
  const { t } = useIntl();
  return (
    <BadgeText badgeType="error" marginTop="xs" label={t('common.modal.networkError.message')} />
  );
}

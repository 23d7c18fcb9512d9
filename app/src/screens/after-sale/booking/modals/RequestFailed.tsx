import { BadgeText } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

export function RequestFailed() {
  const { t } = useIntl();
  return (
    <BadgeText badgeType="error" marginTop="xs" label={t('common.modal.networkError.message')} />
  );
}

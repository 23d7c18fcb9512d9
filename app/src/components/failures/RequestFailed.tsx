import { BadgeText } from '#app/design-system/notices/BadgeText';
import { useIntl } from '#app/intl';

/** Shown in a modal whose request has failed, and that can send it again. */
export function RequestFailed() {
  const { t } = useIntl();
  return (
    <BadgeText badgeType="error" marginTop="xs" label={t('common.modal.networkError.message')} />
  );
}

import type { APITypes } from '@zenta/core';
import { useIntl } from '#app/intl';

/** What to say about a request that has failed. */
export function useFailureText(cause: APITypes.Cause) {
  const { t } = useIntl();
  if (cause === 'session') return t('common.modal.expiry.userSessionExpiry.title');
  return t(
    cause === 'server' ? 'common.internalError.description' : 'common.modal.networkError.message',
  );
}

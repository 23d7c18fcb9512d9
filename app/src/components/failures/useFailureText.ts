import type { APITypes } from '@zenta/core';
import { useIntl } from '#app/intl';

/** What to say about a request that has failed. */
export function useFailureText(cause: APITypes.Cause) {
  const { t } = useIntl();
  return t(
    cause === 'server' ? 'common.internalError.description' : 'common.modal.networkError.message',
  );
}

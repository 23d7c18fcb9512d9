import { Store } from '@zenta/core';
import { useState } from 'react';
import { useIntl } from '#app/intl';

/** What to say about the request that has just failed. It stays while later requests end. */
export function useFailureText() {
  const { t } = useIntl();
  const [isServerAtFault] = useState(Store.Errors.isServerAtFault);
  return t(
    isServerAtFault ? 'common.internalError.description' : 'common.modal.networkError.message',
  );
}

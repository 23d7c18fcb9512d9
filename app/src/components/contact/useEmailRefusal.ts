import { Store } from '@zenta/core';
import { useRequest } from '#app/components/requests/useRequest';
import { useIntl } from '#app/intl';

/** For a validator: has the back end check an address, and resolves with the error text, if any. */
export function useEmailRefusal() {
  const { t } = useIntl();
  const request = useRequest();

  return async (input: string) => {
    const { data } = await request(done =>
      Store.CheckMail.actions.checkMail({ input, isClickedOut: true }, done),
    );
    if (!data) return t('common.modal.networkError.title');
    if (data.valide) return undefined;
    return data.message || t('form.errors.invalidEmailFormat');
  };
}

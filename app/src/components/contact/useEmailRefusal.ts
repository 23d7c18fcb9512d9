import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { resultOf } from '#app/components/failures/requestResult';
import { useIntl } from '#app/intl';

/** For a validator: has the back end check an address, and resolves with the error text, if any. */
export function useEmailRefusal() {
  const { t } = useIntl();
  const dispatch = useDispatch();

  return async (input: string) => {
    const { data } = await resultOf<APITypes.CheckMailResult>(onComplete =>
      dispatch(Store.CheckMail.actions.checkMail({ input, isClickedOut: true }, onComplete)),
    );
    if (!data) return t('common.modal.networkError.title');
    if (data.valide) return undefined;
    return data.message || t('form.errors.invalidEmailFormat');
  };
}

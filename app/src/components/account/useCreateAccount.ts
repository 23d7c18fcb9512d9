import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { causeOf } from '#app/components/requests/requestResult';
import { useModalNavigation } from '#app/design-system/navigation';
import { useWhileInFront } from '#app/design-system/navigation/useWhileInFront';

/** Opens a page of the single sign-on that the customer closes by hand. */
export function useVarnCreateAccountPopup() {
  const { navigate } = useModalNavigation();
  return (url: string, onError: () => void) => navigate('WebViewModal', { uri: url, onError });
}

/** Asks for the address of the page that creates an account, and opens it. */
export function useCreateAccount(failureModal: 'FailedModal' | 'ErrorModal' = 'FailedModal') {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const whileInFront = useWhileInFront();
  const openPage = useVarnCreateAccountPopup();
  const fail = (cause: APITypes.Cause) =>
    failureModal === 'FailedModal'
      ? modals.navigate('FailedModal', { isAccountCreation: true })
      : modals.navigate('ErrorModal', { cause });

  return () => {
    dispatch(
      Store.VarnConnect.actions.getCreateConnectUrl(
        whileInFront(result => {
          const url = result.data?.createConnectUrl;
          if (url) openPage(url, () => fail('connection'));
          else fail(causeOf(result));
        }),
      ),
    );
  };
}

import { settings } from '@zenta/core';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Provider } from 'react-redux';
import { useIntl } from '#app/intl';
import { openStore } from './openStore';

type AppStore = Awaited<ReturnType<typeof openStore>>['store'];

const hasAddresses = () =>
  [
    settings.DATA_API_URL,
    settings.SEARCH_API_URL,
    settings.SALES_API_URL,
    settings.CARD_API_URL,
  ].every(Boolean);

/** Shows its children once the persisted state is restored. */
export function StoreProvider({ children }: PropsWithChildren) {
  const { currentLocale } = useIntl();
  const [store, setStore] = useState<AppStore>();
  const [failure, setFailure] = useState<{ error: unknown }>();
  // An effect may run twice, and two stores would make two keys.
  const opening = useRef<Promise<void>>(undefined);

  useEffect(() => {
    if (hasAddresses())
      opening.current ??= openStore(currentLocale).then(
        opened => setStore(opened.store),
        error => setFailure({ error }),
      );
    else console.warn('Store is not provided because API base URLs are missing');
  }, [currentLocale]);

  // An error boundary sees only what is thrown during a render.
  if (failure) throw failure.error;
  if (!hasAddresses()) return children;
  return store ? <Provider store={store}>{children}</Provider> : null;
}

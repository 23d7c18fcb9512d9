import { type CommonTypes, Store } from '@zenta/core';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { useSalesNavigation } from '#app/design-system/navigation';

/** The home tab stays mounted under every screen, so it watches for all of them. */
export function useServerErrorPage() {
  usePageWhenRaised(Store.Sale.selectors.hasServerErrorSelector);
  usePageWhenRaised(hasReferenceDataError);
}

/** The card, e-mail and login checks report their own failure. The error page would end the sale. */
function hasReferenceDataError(state: CommonTypes.RootState) {
  const errors = Store.Errors.selectors.errorsSelector(state);
  const { checkCard: _card, checkMail: _mail, varnConnect: _login, ...others } = errors;
  return Object.values(others).includes('SERVER_ERROR');
}

function usePageWhenRaised(flagSelector: (state: CommonTypes.RootState) => boolean) {
  const sales = useSalesNavigation();
  const hasError = useSelector(flagSelector);
  // The page's button mounts the tab again: an error that is still there must not open it again.
  const hadError = useRef(hasError);

  useEffectOnChange(hasError, () => {
    if (hasError && !hadError.current) sales.navigate('InternalError', { isAfterSale: false });
    hadError.current = hasError;
  });
}

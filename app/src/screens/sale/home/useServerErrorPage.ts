import { type CommonTypes, Store } from '@zenta/core';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOnChange, useNavigationHelpers, useSalesNavigation } from '#app/Hooks';

/** The home tab stays mounted under every screen, so it watches for all of them. */
export function useServerErrorPage() {
  usePageWhenRaised(Store.Sale.selectors.hasServerErrorSelector);
  usePageWhenRaised(hasReferenceDataError);
}

/** These report their own failure, or none: the app also runs without the version check. */
const CHECKS = ['checkVersion', 'checkCard', 'checkMail', 'varnConnect'];

const hasReferenceDataError = (state: CommonTypes.RootState) =>
  Object.entries(Store.Errors.selectors.errorsSelector(state)).some(
    ([name, error]) => error === 'SERVER_ERROR' && !CHECKS.includes(name),
  );

function usePageWhenRaised(flagSelector: (state: CommonTypes.RootState) => boolean) {
  const sales = useSalesNavigation();
  const { isOpen } = useNavigationHelpers();
  const hasError = useSelector(flagSelector);
  // The page's button mounts the tab again: an error that is still there must not open it again.
  const hadError = useRef(hasError);

  useEffectOnChange(hasError, () => {
    // The page's button ends the sale. From the cart on it may be paid, and each step shows its own
    // failure.
    if (hasError && !hadError.current && !isOpen('CartSummary'))
      sales.navigate('InternalError', { isAfterSale: false });
    hadError.current = hasError;
  });
}

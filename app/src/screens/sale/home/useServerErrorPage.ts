import { type CommonTypes, Store } from '@zenta/core';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOnChange } from '../../../design-system/hooks/useEffectOnChange';
import { useSalesNavigation } from '../../../design-system/navigation';

/** The home tab stays mounted under every screen, so it watches for all of them. */
export function useServerErrorPage() {
  usePageWhenRaised(Store.Sale.selectors.hasServerErrorSelector);
  usePageWhenRaised(Store.Errors.selectors.hasServerErrorSelector);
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

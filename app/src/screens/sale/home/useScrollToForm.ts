import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import type { SearchEngineParams } from '#app/routes';

/** Brings the form into view when a favourite fills it, and after a search. */
export function useScrollToForm(scrollToForm: () => void, params?: SearchEngineParams) {
  const status = useSelector(Store.Sale.selectors.journeySearchStatusSelector);

  useEffectOnChange(params?.originStation, scrollToForm);
  useEffectOnChange(params?.destinationStation, scrollToForm);
  useEffectOnChange(`${!params} ${status}`, () => {
    if (!params && status !== 'loading') scrollToForm();
  });
}

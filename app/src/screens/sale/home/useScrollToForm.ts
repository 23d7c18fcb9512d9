import { Store } from '@zenta/core';
import { type RefObject, useCallback, useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/Hooks';
import type { SearchEngineParams } from '#app/routes';

/** Brings the form into view when a favourite fills it, and after a search. */
export function useScrollToForm(page: RefObject<ScrollView | null>, params?: SearchEngineParams) {
  const status = useSelector(Store.Sale.selectors.journeySearchStatusSelector);
  const scrollToTop = useCallback(() => page.current?.scrollTo({ y: 0, animated: true }), [page]);
  const noParams = !params;

  useEffectOnChange(params?.originStation, scrollToTop);
  useEffectOnChange(params?.destinationStation, scrollToTop);
  useEffect(() => {
    if (noParams && status !== 'loading') scrollToTop();
  }, [noParams, status, scrollToTop]);

  return scrollToTop;
}

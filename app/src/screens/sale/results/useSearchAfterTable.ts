import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/Hooks';

const { actions, selectors } = Store.Sale;

/** Opening the price table empties the results, so closing it without a choice searches again. */
export function useSearchAfterTable() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const search = useSelector(selectors.currentSearchSelector);
  const status = useSelector(selectors.journeySearchStatusSelector);

  useEffectOnChange(isFocused, () => {
    if (!isFocused || status || !search?.isComparePrices) return;
    const params = { ...search, isComparePrices: false };
    dispatch(actions.fetchJourneys({ params, saveInHistory: false }));
  });
}

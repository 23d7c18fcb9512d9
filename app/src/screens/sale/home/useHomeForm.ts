import { type SaleTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { JourneySearchFormProps } from '../../../components/search/JourneySearchForm';
import { useEffectOnChange } from '../../../design-system/hooks/useEffectOnChange';
import { useAnywhereStation } from '../../../design-system/inputs/InputSearch/useAnywhereStation';
import type { SearchEngineParams } from '../../../routes';
import { linkCriteriaOf, linkSearchOf } from './searchLink';
import { useHomeSubmit } from './useHomeSubmit';

const { selectors } = Store.Sale;

/** What the form shows and does. A search link fills it, or searches at once. */
export function useHomeForm(link: SearchEngineParams = {}) {
  const { target, deeplinkOpenTimestamp: openedAt } = link;
  const submit = useHomeSubmit(target);
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const criteria = linkCriteriaOf(link, stations, useAnywhereStation());

  // A link that cannot search fills the form instead, and the traveller takes it from there.
  const [unsearchedAt, setUnsearchedAt] = useState<number>();
  const isLinkUnsearched = !!openedAt && unsearchedAt === openedAt;
  const fillsForm = target === 'home' || isLinkUnsearched;

  const searchesAtOnce = !!openedAt && !!target && target !== 'home';
  useEffectOnChange(searchesAtOnce && openedAt, () => {
    if (!searchesAtOnce) return;
    const search = linkSearchOf(link, criteria);
    if (search) submit(search);
    else setUnsearchedAt(openedAt);
  });

  const form: JourneySearchFormProps = {
    previousParams: useSelector(selectors.journeySearchParamsSelector),
    savedParams: useSelector(Store.SavedInputs.selectors.journeySearchSelector),
    deeplinkParams: fillsForm ? criteria : undefined,
    isHomeDeeplink: fillsForm,
    hasMilitaryCard: target === 'home' && link.military,
    isFetching: useSelector(selectors.journeySearchStatusSelector) === 'loading',
    onSubmit(values: SaleTypes.JourneySearchParams) {
      setUnsearchedAt(undefined);
      submit(values);
    },
  };

  return { form, isLinkUnsearched };
}

import { type APITypes, type CommonTypes, type SaleTypes, Store } from '@zenta/core';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { JourneySearchFormProps } from '#app/components/search/JourneySearchForm';
import { useAnywhereStation } from '#app/design-system/inputs/InputSearch/useAnywhereStation';
import { useEffectOnChange } from '#app/Hooks';
import type { SearchEngineParams } from '#app/routes';
import { linkCriteriaOf, linkSearchOf } from './searchLink';
import { useHomeSubmit } from './useHomeSubmit';

const { selectors } = Store.Sale;

type Search = SaleTypes.JourneySearchParams;

const NO_STATIONS: APITypes.StationRecord[] = [];
const noStations = () => NO_STATIONS;

/** The form's props. A search link fills the form, and searches unless its target is "home". */
export function useHomeForm(link: SearchEngineParams = {}) {
  const { target } = link;
  const submit = useHomeSubmit(target);
  // Only a link names stations: without one, nothing needs to render when they arrive.
  const stations = useSelector(target ? Store.Stations.selectors.stationsSelector : noStations);
  const criteria = linkCriteriaOf(link, stations, useAnywhereStation());

  const { isLinkUnsearched, forgetLink } = useLinkSearch(
    link,
    linkSearchOf(link, criteria),
    submit,
  );

  const form: JourneySearchFormProps = {
    previousParams: useSelector(selectors.journeySearchParamsSelector),
    savedParams: useSelector(Store.SavedInputs.selectors.journeySearchSelector),
    deeplinkParams: target ? criteria : undefined,
    isHomeDeeplink: !!target,
    hasMilitaryCard: target === 'home' && link.military,
    isFetching: useSelector(selectors.journeySearchStatusSelector) === 'loading',
    onSubmit(values: Search) {
      forgetLink();
      submit(values);
    },
  };

  return { form, isLinkUnsearched };
}

/** Searches once for each opening of a link. If it cannot, the traveller goes on from the form. */
function useLinkSearch(
  { target, deeplinkOpenTimestamp: openedAt }: SearchEngineParams,
  search: Search | undefined,
  submit: (search: Search) => void,
) {
  // On the very first start, the link arrives before the stations that it names.
  const awaitsStations = useSelector(
    (state: CommonTypes.RootState) =>
      !!target &&
      !search &&
      (Store.Stations.selectors.statusSelector(state) ?? 'loading') === 'loading',
  );
  const [unsearchedAt, setUnsearchedAt] = useState<number>();
  const handledAt = useRef<number>(undefined);

  const isDue = !!openedAt && !!target && target !== 'home' && !awaitsStations;

  useEffectOnChange(isDue && openedAt, () => {
    if (!isDue || handledAt.current === openedAt) return;
    handledAt.current = openedAt;
    if (search) submit(search);
    else setUnsearchedAt(openedAt);
  });

  return {
    isLinkUnsearched: !!openedAt && unsearchedAt === openedAt,
    forgetLink() {
      handledAt.current = openedAt;
      setUnsearchedAt(undefined);
    },
  };
}

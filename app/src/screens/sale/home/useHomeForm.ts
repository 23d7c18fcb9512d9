import { type CommonTypes, type SaleTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { JourneySearchFormProps } from '#app/components/search/JourneySearchForm';
import { isPartyAllowed } from '#app/components/search/travelersForm';
import type { LinkCriteria } from '#app/components/search/useSearchIntake';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { useAnywhereStation } from '#app/design-system/inputs/InputSearch/useAnywhereStation';
import type { SearchEngineParams } from '#app/routes';
import { linkCriteriaOf, linkSearchOf } from './searchLink';
import { useHomeSubmit } from './useHomeSubmit';

const { selectors } = Store.Sale;
const { stationsSelector, statusSelector } = Store.Stations.selectors;

/** The form's props. A search link fills the form, and searches unless its target is "home". */
export function useHomeForm(link: SearchEngineParams = {}) {
  const submit = useHomeSubmit(link.target);
  const { criteria, isLinkUnsearched, forgetLink } = useOpenedLink(link, submit);

  const form: JourneySearchFormProps = {
    previousParams: useSelector(selectors.journeySearchParamsSelector),
    savedParams: useSelector(Store.SavedInputs.selectors.journeySearchSelector),
    deeplinkParams: criteria,
    hasMilitaryCard: link.target === 'home' && link.military,
    isFetching: useSelector(selectors.journeySearchStatusSelector) === 'loading',
    onSubmit(values) {
      forgetLink();
      submit(values);
    },
  };

  return { form, isLinkUnsearched };
}

type OpenedLink = { openedAt?: number; criteria?: LinkCriteria; isLinkUnsearched?: boolean };

/** Reads a link once for each opening. If it cannot search, the traveller goes on from the form. */
function useOpenedLink(
  link: SearchEngineParams,
  submit: (search: SaleTypes.JourneySearchParams) => void,
) {
  const { target, deeplinkOpenTimestamp: openedAt } = link;
  const store = useStore<CommonTypes.RootState>();
  const anywhere = useAnywhereStation();
  const [opened, setOpened] = useState<OpenedLink>({});
  // On the very first start, the link arrives before the stations that it names. Without a link,
  // nothing needs to render when they arrive.
  const isReadable = useSelector(
    (state: CommonTypes.RootState) =>
      !!openedAt &&
      (stationsSelector(state).length > 0 || (statusSelector(state) ?? 'loading') !== 'loading'),
  );

  useEffectOnChange(isReadable && openedAt, () => {
    if (!isReadable || !target || opened.openedAt === openedAt) return;

    const criteria = linkCriteriaOf(link, stationsSelector(store.getState()), anywhere);
    const search = linkSearchOf(link, criteria);
    const isLinkUnsearched = target === 'home' ? !isPartyAllowed(criteria) : !search;
    setOpened({ openedAt, criteria, isLinkUnsearched });
    if (search && target !== 'home') submit(search);
  });

  return {
    criteria: opened.criteria,
    isLinkUnsearched: opened.openedAt === openedAt && opened.isLinkUnsearched,
    forgetLink: () => setOpened({ openedAt }),
  };
}

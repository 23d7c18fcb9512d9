import { type APITypes, type CommonTypes, type SaleTypes, Store, Utils } from '@zenta/core';
import { createRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import {
  focusFirstRefInErrorHandler,
  triggerAccessibleFocus,
} from '#app/design-system/accessibility/focus';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { useAnywhereStation } from '#app/design-system/inputs/InputSearch/useAnywhereStation';
import { useIntl, useToday } from '#app/intl';
import { savedParamsToFormState } from './sanitize';
import {
  changed,
  initialSearch,
  isAnywhere,
  type JourneySearchFormState,
  type SearchErrors,
  type SearchFormMode,
  searchFormModel,
  type SearchPatch,
  shownErrorsOf,
} from './searchFormModel';

const createControlRefs = () => ({
  origin: createRef<View>(),
  destination: createRef<View>(),
  outboundDate: createRef<View>(),
  inboundDate: createRef<View>(),
  passengers: createRef<View>(),
});

export type SearchForm = ReturnType<typeof useSearchForm>;

/** The state that the controls of one search form share. It starts from the search on the device. */
export function useSearchForm(mode: SearchFormMode, saved?: SaleTypes.SavedJourneySearch) {
  const { t } = useIntl();
  const store = useStore<CommonTypes.RootState>();
  const anywhere = useAnywhereStation();
  const withPatch = (from: JourneySearchFormState, patch: SearchPatch) => {
    const next = changed(from, patch, mode);
    return { ...next, ...namedIn(store.getState(), next, anywhere) };
  };
  const [search, setSearch] = useState(() =>
    withPatch(initialSearch(), saved ? savedParamsToFormState(saved) : {}),
  );
  const [errors, setErrors] = useState<SearchErrors>();
  const [refs] = useState(createControlRefs);
  const canSwap = useSelector(
    Store.Stations.selectors.canSwapStationsSelector(
      search.originStation,
      search.destinationStation,
    ),
  );

  // A picker calls back long after the render that opened it, and must change the latest state.
  const latest = useRef(search);
  function fill(patch: SearchPatch | ((current: JourneySearchFormState) => SearchPatch)) {
    const fields = typeof patch === 'function' ? patch(latest.current) : patch;
    const next = withPatch(latest.current, fields);
    // A search that has ended fills the form with what it holds already.
    if (!Utils.isSameData(next, latest.current)) setSearch((latest.current = next));
    return latest.current;
  }

  // Whether the traveller has changed the form since the last search was sent.
  const isTouched = useRef(false);
  const change: typeof fill = patch => {
    isTouched.current = true;
    return fill(patch);
  };

  const names = useSelector((state: CommonTypes.RootState) => {
    const { originStation, destinationStation } = namedIn(state, search, anywhere);
    return [originStation?.name, destinationStation?.name].join();
  });
  useEffectOnChange(`${useToday()} ${names}`, () => void fill({}));

  const shownErrors = shownErrorsOf(search, errors);

  return {
    ...searchFormModel(search, mode, canSwap),
    mode,
    search,
    refs,
    /** For what the traveller does. */
    change,
    /** For what happens by itself. */
    fill,

    /** Shows the last search. It may come late, and undoes nothing that was changed since. */
    follow(search: SearchPatch) {
      if (!isTouched.current) fill(search);
    },

    markSent() {
      isTouched.current = false;
    },

    showErrors(found: SearchErrors) {
      setErrors(found);
      focusFirstRefInErrorHandler(refs)(found);
    },

    errorTextOf(field: keyof typeof shownErrors) {
      const key = shownErrors[field];
      return key && t(`form.errors.${key}`);
    },

    returnFocusTo: (field: keyof typeof refs) => () =>
      void setTimeout(() => triggerAccessibleFocus(refs[field])),
  };
}

type Stations = Pick<JourneySearchFormState, 'originStation' | 'destinationStation'>;

/** The stations as the current list names them: it comes anew in each language. */
function namedIn(
  state: CommonTypes.RootState,
  { originStation, destinationStation }: Stations,
  anywhere: APITypes.StationRecord,
): Stations {
  const named = (station?: APITypes.StationRecord) => {
    if (isAnywhere(station)) return anywhere;
    const { stationByUICCodeSelector } = Store.Stations.selectors;
    return stationByUICCodeSelector(station?.UICStationCode)(state) ?? station;
  };
  return { originStation: named(originStation), destinationStation: named(destinationStation) };
}

import { Store, Utils } from '@zenta/core';
import { createRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  focusFirstRefInErrorHandler,
  triggerAccessibleFocus,
} from '#app/design-system/accessibility/focus';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { useIntl, useToday } from '#app/intl';
import {
  initialSearch,
  type JourneySearchFormState,
  sanitizeParams,
  type SearchErrors,
  type SearchFormMode,
  searchFormModel,
  type SearchPatch,
  shownErrorsOf,
  withoutPastDays,
} from './searchFormModel';

const createControlRefs = () => ({
  origin: createRef<View>(),
  destination: createRef<View>(),
  outboundDate: createRef<View>(),
  inboundDate: createRef<View>(),
  passengers: createRef<View>(),
});

export type SearchForm = ReturnType<typeof useSearchForm>;

/** The state that the controls of one search form share. */
export function useSearchForm(mode: SearchFormMode) {
  const { t } = useIntl();
  const [search, setSearch] = useState(initialSearch);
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
  function change(patch: SearchPatch | ((current: JourneySearchFormState) => SearchPatch)) {
    const fields = typeof patch === 'function' ? patch(latest.current) : patch;
    const next = withoutPastDays({ ...latest.current, ...sanitizeParams(fields) }, mode);
    // A search that has ended fills the form with what it holds already.
    if (!Utils.isSameData(next, latest.current)) setSearch((latest.current = next));
    return latest.current;
  }

  useEffectOnChange(useToday(), () => void change({}));

  const shownErrors = shownErrorsOf(search, errors);

  return {
    ...searchFormModel(search, mode, canSwap),
    mode,
    search,
    refs,
    change,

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

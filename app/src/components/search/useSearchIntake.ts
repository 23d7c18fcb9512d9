import type { SaleTypes } from '@zenta/core';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import type { SearchEngineParams } from '#app/routes';
import { savedParamsToFormState, withoutEmptyFields } from './sanitize';
import type { JourneySearchFormState, SearchPatch } from './searchFormModel';
import type { SearchForm } from './useSearchForm';

export type LinkCriteria = Partial<
  Pick<SaleTypes.JourneySearchParams, 'origin' | 'destination' | 'nbAnimal' | 'nbBabies'>
> &
  Pick<SearchPatch, 'outboundDate' | 'inboundDate' | 'passengers'>;

export type SearchSources = {
  /** The search to show. That of an exchange carries its booking number. */
  previousParams?: Partial<SaleTypes.JourneySearchParams> & { bookingNumber?: string };
  /** The last search, as stored on the device. */
  savedParams?: SaleTypes.SavedJourneySearch;
  deeplinkParams?: LinkCriteria;
  /** `deeplinkParams` fill the form. */
  isHomeDeeplink?: boolean;
  /** The link asks for a military card. */
  hasMilitaryCard?: boolean;
};

/** Fills the form from outside. Order matters: on mount, a later source wins. */
export function useSearchIntake(
  { search, mode, canSwap, change }: SearchForm,
  sources: SearchSources & { routeParams?: SearchEngineParams },
  askForMilitaryCard: (search: JourneySearchFormState) => void,
) {
  const { previousParams, savedParams, routeParams } = sources;
  const { deeplinkParams, isHomeDeeplink, hasMilitaryCard } = sources;

  useEffectOnChange(JSON.stringify(previousParams), () => {
    if (!previousParams) return;
    const { inboundDate, isComparePrices = false } = previousParams;
    change({
      ...patchOf({ ...previousParams, inboundDate: inboundDate ?? undefined }),
      isComparePrices,
    });
  });

  const { originStation: origin, destinationStation: destination } = search;
  const hasNoReturn = !canSwap && !mode.isAfterSales && !mode.shouldShowSearchAnywhere;
  useEffectOnChange(
    [origin?.UICStationCode, destination?.UICStationCode, hasNoReturn].join(),
    () => {
      if (origin && destination && hasNoReturn) change({ inboundDate: undefined });
    },
  );

  useEffectOnChange(savedParams, () => {
    if (savedParams) change(savedParamsToFormState(savedParams));
  });

  useEffectOnChange(routeParams, () => {
    if (routeParams) change(formFieldsOf(routeParams));
  });

  // The same link can be opened again after the form has changed.
  const openedAt = routeParams?.deeplinkOpenTimestamp;
  const link = JSON.stringify([isHomeDeeplink, deeplinkParams, hasMilitaryCard, openedAt]);
  useEffectOnChange(link, () => {
    if (!isHomeDeeplink || !deeplinkParams) return;
    const linked = change({
      ...withoutEmptyFields(patchOf(deeplinkParams)),
      // Without a return, the link asks for a one-way trip.
      inboundDate: deeplinkParams.inboundDate,
      isComparePrices: false,
    });
    if (hasMilitaryCard) askForMilitaryCard(linked);
  });
}

const patchOf = (criteria: LinkCriteria): SearchPatch => ({
  originStation: criteria.origin,
  destinationStation: criteria.destination,
  outboundDate: criteria.outboundDate,
  inboundDate: criteria.inboundDate,
  passengers: criteria.passengers,
  nbAnimal: criteria.nbAnimal,
  nbBabies: criteria.nbBabies,
});

/** Named one by one: a link can add any parameter to the route, always as a text. */
function formFieldsOf(params: SearchEngineParams) {
  const { originStation, destinationStation, outboundDate, inboundDate } = params;
  const { passengers, nbBabies } = params;
  return withoutEmptyFields({
    originStation,
    destinationStation,
    outboundDate,
    inboundDate,
    passengers,
    nbBabies,
  });
}

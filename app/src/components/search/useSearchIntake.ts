import { type JourneySearchTypes, type SaleTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import type { SearchEngineParams } from '#app/routes';
import { withoutEmptyFields } from './sanitize';
import type { JourneySearchFormState, SearchPatch } from './searchFormModel';
import type { SearchForm } from './useSearchForm';

export type LinkCriteria = Partial<SaleTypes.JourneySearchParams> &
  Pick<SaleTypes.JourneySearchParams, 'outboundDate' | 'passengers'>;

export type SearchSources = {
  /** The search to show. That of an exchange carries its booking number. */
  previousParams?: Partial<SaleTypes.JourneySearchParams> & { bookingNumber?: string };
  /** The last search, as stored on the device. The form starts from it. */
  savedParams?: SaleTypes.SavedJourneySearch;
  /** A new object for each link that is opened. */
  deeplinkParams?: LinkCriteria;
  /** The link asks for a military card. */
  hasMilitaryCard?: boolean;
  /** A search is running, whichever page has sent it. */
  isFetching?: boolean;
};

/** Fills the form from outside. Order matters: on mount, a later source wins. */
export function useSearchIntake(
  { change, fill, follow, markSent }: SearchForm,
  sources: SearchSources & { routeParams?: SearchEngineParams },
  askForMilitaryCard: (search: JourneySearchFormState) => void,
) {
  const { previousParams, routeParams, deeplinkParams, hasMilitaryCard, isFetching } = sources;

  // The next person must not find the customer's cards.
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);
  useEffectOnChange(isLoggedIn, () => {
    if (!isLoggedIn) fill(({ passengers }) => ({ passengers: passengers.map(withoutCards) }));
  });

  // Without the e-mail: a log-out removes it, which must not undo what was chosen since the search.
  const previous = previousParams && {
    ...patchOf(previousParams),
    isComparePrices: !!previousParams.isComparePrices,
  };
  useEffectOnChange(JSON.stringify(previous), () => {
    if (previous) follow(previous);
  });

  useEffectOnChange(routeParams, () => {
    if (routeParams) change(formFieldsOf(routeParams));
  });

  useEffectOnChange(deeplinkParams, () => {
    if (!deeplinkParams) return;
    const linked = change({
      ...withoutEmptyFields(patchOf(deeplinkParams)),
      // Without a return, the link asks for a one-way trip.
      inboundDate: deeplinkParams.inboundDate ?? undefined,
      isComparePrices: false,
    });
    if (hasMilitaryCard) askForMilitaryCard(linked);
  });

  useEffectOnChange(isFetching, () => {
    if (isFetching) markSent();
  });
}

const withoutCards = (passenger: JourneySearchTypes.Traveler) => ({
  ...passenger,
  discountCards: undefined,
});

const patchOf = (criteria: Partial<SaleTypes.JourneySearchParams>): SearchPatch => ({
  originStation: criteria.origin,
  destinationStation: criteria.destination,
  outboundDate: criteria.outboundDate,
  inboundDate: criteria.inboundDate ?? undefined,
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

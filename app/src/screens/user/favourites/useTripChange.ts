import { type APITypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { journeyOf, type TripValues } from '#app/components/favourites/tripValues';
import { useModalNavigation } from '#app/Hooks';
import { type Change, useFavouriteChange } from './useFavouriteChange';

/** Saves the values of a trip's form, with codes in place of the stations' names. */
export function useTripChange(
  changeOf: (journey: APITypes.FavouriteJourney) => Change,
  onSaved?: () => void,
) {
  const modals = useModalNavigation();
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const save = useFavouriteChange('ErrorModal', onSaved);

  return async (values: TripValues) => {
    const journey = journeyOf(values, stations);
    if (journey) return save(changeOf(journey));
    modals.navigate('ErrorModal', { cause: 'rules' });
    return false;
  };
}

import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useMyFavouritesNavigation } from '#app/design-system/navigation';

/** Nothing for a guest. */
export function useFavouriteJourneys() {
  const myFavourites = useMyFavouritesNavigation();
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);
  const favouriteJourneys = useSelector(Store.User.selectors.userFavouriteJourneysSelector);
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const onAdd = () => myFavourites.navigate('FavouriteTabs', { screen: 'Trips' });

  return isLoggedIn ? { favouriteJourneys, stations, onAdd } : undefined;
}

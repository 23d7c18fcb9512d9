import { Constants, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { useModalNavigation } from '#app/Hooks';

const { Sale, User } = Store;

/** Offers to save the trip as a favourite, unless it already is one or the list is full. */
export function useSaveTrip() {
  const request = useRequest();
  const modals = useModalNavigation();
  const isLoggedIn = useSelector(User.selectors.isAuthenticatedSelector);
  const favourites = useSelector(User.selectors.userFavouriteJourneysSelector);
  const { departure, arrival } = useSelector(Sale.selectors.bookingStationsSelector).outbound;
  const [displaySaveTrip, setDisplaySaveTrip] = useState(false);
  const [isTripSaved, setTripSaved] = useState(false);

  const origin = departure?.UICStationCode;
  const destination = arrival?.UICStationCode;
  const favouriteFrom = (from?: string, to?: string) =>
    favourites.find(trip => trip.origin === from && trip.destination === to);

  const canBeSaved =
    isLoggedIn &&
    favourites.length < Constants.MAX_FAVOURITE_JOURNEY &&
    !favouriteFrom(origin, destination) &&
    !favouriteFrom(destination, origin);
  // The box stays once the trip is saved.
  if (canBeSaved && !displaySaveTrip) setDisplaySaveTrip(true);

  async function handleSubmit({ name }: { name: string }) {
    if (!origin || !destination || !name) return;

    const result = await request(done =>
      User.actions.addFavouriteJourney({ origin, destination, name }, done),
    );
    if (hasFailed(result)) modals.navigate('ErrorModal', { cause: causeOf(result) });
    else setTripSaved(true);
  }

  const savedTrip = isTripSaved ? favouriteFrom(origin, destination) : undefined;
  return { displaySaveTrip, isTripSaved, savedTrip, handleSubmit };
}

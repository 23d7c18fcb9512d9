import { Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useGreyNavigationBarColor } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { useTripChange } from './useTripChange';

const { actions, selectors } = Store.User;

export function Trips() {
  const journeys = useSelector(selectors.userFavouriteJourneysSelector);
  const stations = useSelector(Store.Stations.selectors.stationsSelector);
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const add = useTripChange(journey => done => actions.addFavouriteJourney(journey, done));
  useGreyNavigationBarColor();

  return (
    <ScreenContents.Trips
      journeys={journeys}
      stations={stations}
      submitting={isBusy}
      handleValidate={Validators.user.userFavouriteJourneys}
      handleSubmit={add}
    />
  );
}

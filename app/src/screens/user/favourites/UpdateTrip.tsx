import { Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useModalNavigation, useMyFavouritesNavigation } from '#app/Hooks';
import type { FavouritesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { usePlace } from '../usePlace';
import { useTripChange } from './useTripChange';

const { actions, selectors } = Store.User;

export function UpdateTrip({ route: { params } }: FavouritesScreenProps<'UpdateFavouriteTrip'>) {
  const { name, origin, destination } = params;
  const index = usePlace(useSelector(selectors.userFavouriteJourneysSelector), params.index);
  const modals = useModalNavigation();
  const myFavourites = useMyFavouritesNavigation();
  const save = useTripChange(
    journey => done => actions.updateFavouriteJourney({ ...journey, index }, done),
    () => myFavourites.navigate('FavouriteTabs', { screen: 'Trips' }),
  );

  return (
    <ScreenContents.UpdateTrip
      initialValues={{ name, origin: origin.name, destination: destination.name }}
      handleValidate={Validators.user.userFavouriteJourneys}
      handleSubmit={save}
      handleDelete={() => modals.navigate('DeleteTripModal', { index })}
    />
  );
}

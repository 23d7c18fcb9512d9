import { Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NEW_PASSENGER, passengerToSave } from '#app/components/favourites/passengerValues';
import { useFavouritesNavigation } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { useFavouriteChange } from './useFavouriteChange';

const { actions, selectors } = Store.User;

export function FavouritePassengers() {
  const favourites = useFavouritesNavigation();
  const passengers = useSelector(selectors.userFavouritePassengersSelector);
  const save = useFavouriteChange('FailedModal');

  return (
    <ScreenContents.Passengers
      favouritePassengers={passengers}
      initialValues={NEW_PASSENGER}
      handleValidate={Validators.user.userFavouritePassengers}
      handleSubmit={values =>
        save(done => actions.addFavouritePassenger(passengerToSave(values), done))
      }
      handleUpdate={choice => favourites.navigate('UpdatePassenger', choice)}
    />
  );
}

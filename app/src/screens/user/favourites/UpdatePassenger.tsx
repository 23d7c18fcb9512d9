import { Store, Validators } from '@zenta/core';
import { useSelector } from 'react-redux';
import { FavouritePassengerForm } from '#app/components/favourites/FavouritePassengerForm';
import { passengerToSave, passengerValuesOf } from '#app/components/favourites/passengerValues';
import { useModalNavigation } from '#app/Hooks';
import type { FavouritesScreenProps } from '#app/routes';
import { usePlace } from '../usePlace';
import { useFavouriteChange } from './useFavouriteChange';

const { actions, selectors } = Store.User;

export function UpdatePassenger({ navigation, route }: FavouritesScreenProps<'UpdatePassenger'>) {
  const { favouritePassenger } = route.params;
  const passengers = useSelector(selectors.userFavouritePassengersSelector);
  const index = usePlace(passengers, route.params.index);
  const modals = useModalNavigation();
  const save = useFavouriteChange('FailedModal', () => navigation.goBack());

  return (
    <FavouritePassengerForm
      initialValues={passengerValuesOf(favouritePassenger)}
      handleValidate={Validators.user.userFavouritePassengers}
      handleSubmit={values =>
        save(done => actions.updateFavouritePassenger({ ...passengerToSave(values), index }, done))
      }
      handleDelete={() => modals.navigate('DeletePassengerModal', { index })}
    />
  );
}

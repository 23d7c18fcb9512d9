import { Store, Validators } from '@zenta/core';
import { FavouritePassengerForm } from '#app/components/favourites/FavouritePassengerForm';
import { passengerToSave, passengerValuesOf } from '#app/components/favourites/passengerValues';
import { useModalNavigation } from '#app/Hooks';
import type { FavouritesScreenProps } from '#app/routes';
import { useFavouriteChange } from './useFavouriteChange';

const { actions } = Store.User;

export function UpdatePassenger({ navigation, route }: FavouritesScreenProps<'UpdatePassenger'>) {
  const { favouritePassenger, index } = route.params;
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

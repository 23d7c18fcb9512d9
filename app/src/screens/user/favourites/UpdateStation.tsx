import { Store, Validators } from '@zenta/core';
import { useModalNavigation } from '#app/Hooks';
import type { FavouritesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useFavouriteChange } from './useFavouriteChange';

const { actions } = Store.User;

type Props = FavouritesScreenProps<'UpdateFavouriteStation'>;

export function UpdateStation({ navigation, route: { params } }: Props) {
  const modals = useModalNavigation();
  const save = useFavouriteChange('ErrorModal', () => navigation.goBack());

  return (
    <ScreenContents.UpdateStation
      initialValues={{ favouriteOrigin: params?.station ?? '' }}
      handleValidate={Validators.user.userFavouriteOrigin}
      handleSubmit={values => save(done => actions.updateFavouriteOrigin(values, done))}
      handleDelete={() => modals.navigate('DeleteStationModal')}
    />
  );
}

import { Store } from '@zenta/core';
import { useIntl } from '#app/intl';
import { DeleteFavourite } from './DeleteFavourite';

export function DeleteStationModal() {
  const { deleteStation, yes, no } = useIntl().t('favourites.stationTab');

  return (
    <DeleteFavourite
      texts={{ title: deleteStation, yes, no }}
      removal={Store.User.actions.deleteFavouriteOrigin}
      failureModal="ErrorModal"
      tab="Station"
    />
  );
}

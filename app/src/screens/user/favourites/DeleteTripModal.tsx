import { Store } from '@zenta/core';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { DeleteFavourite } from './DeleteFavourite';

export function DeleteTripModal({ route: { params } }: ModalProps<'DeleteTripModal'>) {
  const { tripsTab, stationTab } = useIntl().t('favourites');

  return (
    <DeleteFavourite
      texts={{ title: tripsTab.deleteTripModal, yes: stationTab.yes, no: stationTab.no }}
      removal={done => Store.User.actions.deleteFavouriteJourney(params, done)}
      failureModal="ErrorModal"
      tab="Trips"
    />
  );
}

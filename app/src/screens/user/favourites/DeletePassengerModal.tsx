import { Store } from '@zenta/core';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { DeleteFavourite } from './DeleteFavourite';

export function DeletePassengerModal({ route: { params } }: ModalProps<'DeletePassengerModal'>) {
  const { deletePassenger, yes, no } = useIntl().t('favourites.travelersTab');

  return (
    <DeleteFavourite
      texts={{ title: deletePassenger, yes, no }}
      removal={done => Store.User.actions.deleteFavouritePassenger(params, done)}
      failureModal="FailedModal"
      tab="Travelers"
    />
  );
}

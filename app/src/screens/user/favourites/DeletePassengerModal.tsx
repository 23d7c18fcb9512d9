import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { usePlace } from '../usePlace';
import { DeleteFavourite } from './DeleteFavourite';

const { actions, selectors } = Store.User;

export function DeletePassengerModal({ route: { params } }: ModalProps<'DeletePassengerModal'>) {
  const { deletePassenger, yes, no } = useIntl().t('favourites.travelersTab');
  const index = usePlace(useSelector(selectors.userFavouritePassengersSelector), params.index);

  return (
    <DeleteFavourite
      texts={{ title: deletePassenger, yes, no }}
      removal={done => actions.deleteFavouritePassenger({ index }, done)}
      failureModal="FailedModal"
      tab="Travelers"
    />
  );
}

import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { usePlace } from '../usePlace';
import { DeleteFavourite } from './DeleteFavourite';

const { actions, selectors } = Store.User;

export function DeleteTripModal({ route: { params } }: ModalProps<'DeleteTripModal'>) {
  const { tripsTab, stationTab } = useIntl().t('favourites');
  const index = usePlace(useSelector(selectors.userFavouriteJourneysSelector), params.index);

  return (
    <DeleteFavourite
      texts={{ title: tripsTab.deleteTripModal, yes: stationTab.yes, no: stationTab.no }}
      removal={done => actions.deleteFavouriteJourney({ index }, done)}
      failureModal="ErrorModal"
      tab="Trips"
    />
  );
}

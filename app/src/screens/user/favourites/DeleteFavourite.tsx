import { useState } from 'react';
import { ModalActions } from '../../../components/modals/ModalActions';
import { Button, Modal } from '../../../DesignSystem';
import {
  useModalNavigation,
  useMyFavouritesNavigation,
  useNavigationHelpers,
} from '../../../Hooks';
import type { FavouriteTabsRoutes } from '../../../routes';
import { type Change, type FailureModal, useFavouriteChange } from './useFavouriteChange';

type Props = {
  texts: { title: string; yes: string; no: string };
  removal: Change;
  failureModal: FailureModal;
  /** Where the customer is once the favourite is gone. */
  tab: keyof FavouriteTabsRoutes;
};

export function DeleteFavourite({ texts, removal, failureModal, tab }: Props) {
  const modals = useModalNavigation();
  const myFavourites = useMyFavouritesNavigation();
  const { isOpen } = useNavigationHelpers();
  const send = useFavouriteChange(failureModal);
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async () => {
    setIsDeleting(true);
    if (!(await send(removal))) return setIsDeleting(false);

    // Also when this modal was closed early: the page below would now edit the next favourite.
    if (isOpen('Favourites')) myFavourites.navigate('FavouriteTabs', { screen: tab });
  };

  return (
    <Modal noClose title={texts.title}>
      <ModalActions>
        <Button testID="confirmButton" label={texts.yes} loading={isDeleting} onPress={remove} />
        <Button outlined testID="cancelButton" label={texts.no} onPress={() => modals.goBack()} />
      </ModalActions>
    </Modal>
  );
}

import { useState } from 'react';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { Modal } from '#app/DesignSystem';
import { useMyFavouritesNavigation, useNavigationHelpers } from '#app/Hooks';
import type { FavouriteTabsRoutes } from '#app/routes';
import { type Change, type FailureModal, useFavouriteChange } from './useFavouriteChange';

type Props = {
  texts: { title: string; yes: string; no: string };
  removal: Change;
  failureModal: FailureModal;
  /** The tab to return to after the deletion. */
  tab: keyof FavouriteTabsRoutes;
};

export function DeleteFavourite({ texts, removal, failureModal, tab }: Props) {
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
      <ConfirmOrCancel
        confirmLabel={texts.yes}
        cancelLabel={texts.no}
        isBusy={isDeleting}
        onConfirm={remove}
      />
    </Modal>
  );
}

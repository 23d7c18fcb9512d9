import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { hasFailed } from '#app/components/requests/requestResult';
import { Box, Text } from '#app/design-system/primitives';
import { Modal } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { usePlace } from '../usePlace';
import { useTellFailure } from '../useTellFailure';

const { actions, selectors } = Store.User;

export function DeleteCreditCardModal({ route: { params } }: ModalProps<'DeleteCreditCardModal'>) {
  const texts = useIntl().t('user.creditCards');
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const tellFailure = useTellFailure();
  // After the removal, the next card takes its place.
  const cards = useSelector(selectors.userFavouriteCardsSelector);
  const [card] = useState(cards[params.index]);
  const index = usePlace(cards, params.index);
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';

  const remove = () =>
    dispatch(
      actions.removeFavouriteCard({ index }, result =>
        hasFailed(result)
          ? tellFailure(() => modals.navigate('FailedModal'))
          : closeModal('DeleteCreditCardModal'),
      ),
    );

  return (
    <Modal noClose title={texts.modalTitle}>
      <Box marginBottom="s">
        <Text centered>{[card?.name, card?.formattedObfuscatedCardNumber].join('\n').trim()}</Text>
      </Box>
      <ConfirmOrCancel
        confirmLabel={texts.confirmRemoval}
        cancelLabel={texts.cancelRemoval}
        isBusy={isBusy}
        onConfirm={remove}
      />
    </Modal>
  );
}

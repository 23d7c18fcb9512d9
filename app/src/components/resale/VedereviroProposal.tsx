import type { CartDetailsTypes } from '@zenta/core';
import { TravelRecap } from '#app/components/cart-summary/TravelRecap';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { RoundedBox } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { PetNotice } from './PetNotice';
import { proposalModel } from './proposalModel';
import { ResalePage } from './ResalePage';

type Props = {
  bookingRecap: CartDetailsTypes.BookingRecap;
  /** How many pets the search had. */
  nbAnimal?: number;
  canCancel: boolean;
  /** The seats are being booked, and can be neither taken again nor refused. */
  isConfirming?: boolean;
  onConfirm(): void;
  onCancel(): void;
};

export function VedereviroProposal(props: Props) {
  const { bookingRecap, nbAnimal, canCancel, isConfirming } = props;
  const { t } = useIntl();
  const texts = t('vedereviroProposal');

  return (
    <ResalePage icon="validCheck48" title={texts.title} lines={[texts.subtitle]}>
      <RoundedBox>
        <TravelRecap {...proposalModel(bookingRecap, t)} hideCo2Message />
        <PetNotice nbAnimal={nbAnimal} />
      </RoundedBox>
      <ModalActions>
        <Button
          big
          testID="confirm"
          label={texts.confirmButton}
          loading={isConfirming}
          onPress={() => props.onConfirm()}
        />
        {canCancel ? (
          <Button
            big
            outlined
            testID="cancel"
            label={texts.cancelButton}
            disabled={isConfirming}
            onPress={() => props.onCancel()}
          />
        ) : null}
      </ModalActions>
    </ResalePage>
  );
}

import type { CartDetailsTypes } from '@zenta/core';
import { TravelRecap } from '#app/components/cart-summary/TravelRecap';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { RoundedBox } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { proposalModel } from './proposalModel';
import { ResalePage } from './ResalePage';

type Props = {
  bookingRecap: CartDetailsTypes.BookingRecap;
  canCancel: boolean;
  /** The seats are being booked, and can be neither taken again nor refused. */
  isConfirming?: boolean;
  onConfirm(): void;
  onCancel(): void;
};

export function VedereviroProposal({ bookingRecap, canCancel, isConfirming, ...props }: Props) {
  const { t } = useIntl();
  const texts = t('vedereviroProposal');

  return (
    <ResalePage icon="validCheck48" title={texts.title} lines={[texts.subtitle]}>
      <RoundedBox>
        <TravelRecap {...proposalModel(bookingRecap, t)} hideCo2Message />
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

import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { useInsteadOfBack } from '#app/design-system/navigation';
import { useIntl } from '#app/intl';
import type { ResaleParams } from '#app/routes';
import { ResalePage } from './ResalePage';

type Props = ResaleParams & { onConfirm(): void };

export function VedereviroRefusalConfirmation({ onConfirm, funnelType }: Props) {
  const { title, description, button } = useIntl().t('common.modal.vedereviro.refusalConfirmation');
  // The proposal below has nothing left to show.
  useInsteadOfBack(onConfirm);

  return (
    <ResalePage icon="outdoor48" title={title} lines={[description]}>
      <ModalActions>
        <Button
          big
          outlined
          testID="confirm"
          label={funnelType === 'resaleDirect' ? button.backToResults : button.backToHome}
          onPress={() => onConfirm()}
        />
      </ModalActions>
    </ResalePage>
  );
}

import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function BuyerUnavailableResaleDirectModal({
  route: { params },
}: ModalProps<'BuyerUnavailableResaleDirectModal'>) {
  const texts = useIntl().t('common.modal.vedereviro.directResaleNoLongerAvailable');
  const modals = useModalNavigation();

  return (
    <ResaleDialog icon="time48" title={texts.title} paragraphs={texts.descriptionParts}>
      <Button
        label={texts.confirmationButton}
        onPress={() => modals.navigate('VedereviroBuyerRegistrationModal', params)}
      />
      <Button outlined label={texts.cancelButton} onPress={() => modals.goBack()} />
    </ResaleDialog>
  );
}

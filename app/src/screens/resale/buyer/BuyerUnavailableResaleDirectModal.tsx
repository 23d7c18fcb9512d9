import { ResaleDialog } from '../../../components/resale/ResaleDialog';
import { Button } from '../../../DesignSystem';
import { useModalNavigation } from '../../../Hooks';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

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

import { Button } from '../../design-system/buttons/Button';
import { useIntl } from '../../intl';
import { ModalActions } from '../modals/ModalActions';
import { ResalePage } from './ResalePage';

export function UnavailableTicket({ onBackToHomePress }: { onBackToHomePress(): void }) {
  const { sectionTitle, description, backToHome } = useIntl().t('afterSale.unavailableTicket');

  return (
    <ResalePage icon="iconSuccess48" iconSize={48} title={sectionTitle} lines={description}>
      <ModalActions>
        <Button big outlined label={backToHome} onPress={() => onBackToHomePress()} />
      </ModalActions>
    </ResalePage>
  );
}

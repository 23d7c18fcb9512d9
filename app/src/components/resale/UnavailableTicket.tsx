import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { useIntl } from '#app/intl';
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

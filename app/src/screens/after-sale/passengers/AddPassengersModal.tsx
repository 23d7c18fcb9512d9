import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

export function AddPassengersModal({ navigation }: ModalProps<'AddPassengersModal'>) {
  const { t } = useIntl();
  const { title, description, description1, description2 } = t('afterSale.addPassengers.modal');

  return (
    <Modal noClose title={title} headIconNames={['alert48']}>
      {[description, description1, description2].map(paragraph => (
        <Box key={paragraph} marginBottom="xs">
          <Text centered>{paragraph}</Text>
        </Box>
      ))}
      <ModalActions marginTop="xxs">
        <Button label={t('afterSale.addPassengers.confirm')} onPress={() => navigation.goBack()} />
      </ModalActions>
    </Modal>
  );
}

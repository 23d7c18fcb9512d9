import { ModalActions } from '../../../components/modals/ModalActions';
import { Button, Modal } from '../../../DesignSystem';
import { Box, Text } from '../../../design-system/primitives';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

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

import { ModalActions } from '../../../components/modals/ModalActions';
import { Box, Text } from '../../../design-system/primitives';
import { Button, Modal } from '../../../DesignSystem';
import { useIntl } from '../../../intl';
import type { ModalProps } from '../../../routes';

/** Says that the account now logs in by the single sign-on. Opening that closes the modal. */
export function PravoxCompatibleModal({ route }: ModalProps<'PravoxCompatibleModal'>) {
  const { title, paragraphs, button } = useIntl().t('common.modal.pravoxCompatibleModal');

  return (
    <Modal noClose title={title}>
      {paragraphs.map(paragraph => (
        <Box key={paragraph} marginBottom="xs">
          <Text centered>{paragraph}</Text>
        </Box>
      ))}
      <ModalActions marginTop="xxs">
        <Button label={button} onPress={() => route.params.handleButton()} />
      </ModalActions>
    </Modal>
  );
}

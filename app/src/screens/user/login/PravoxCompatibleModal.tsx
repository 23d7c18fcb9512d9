import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

/** Announces the single sign-on. The navigation that its button starts also closes it. */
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

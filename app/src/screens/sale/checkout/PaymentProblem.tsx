import { useNavigation } from '@react-navigation/native';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Box, type IconName, Text } from '#app/design-system/primitives';
import { Button, Modal } from '#app/DesignSystem';

type Props = {
  icon: IconName;
  title: string;
  description: string | readonly string[];
  closeButton: string;
  /** In place of closing the modal. */
  onLeave?(): void;
};

/** A modal that says what went wrong with a payment, and has one way out. */
export function PaymentProblem({ icon, title, description, closeButton, onLeave }: Props) {
  const navigation = useNavigation();

  return (
    <Modal noClose title={title} headIconNames={[icon]} iconProps={LARGE}>
      {[description].flat().map(paragraph => (
        <Box key={paragraph} marginBottom="xs">
          <Text centered>{paragraph}</Text>
        </Box>
      ))}
      <ModalActions>
        <Button label={closeButton} onPress={() => (onLeave ?? navigation.goBack)()} />
      </ModalActions>
    </Modal>
  );
}

const LARGE = { width: 126, height: 126 };

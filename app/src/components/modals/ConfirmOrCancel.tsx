import { useNavigation } from '@react-navigation/native';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/DesignSystem';

type Props = {
  confirmLabel: string;
  cancelLabel: string;
  isBusy?: boolean;
  isTooLateToCancel?: boolean;
  onConfirm(): void;
};

/** The two buttons of a modal that asks for a confirmation. The second closes the modal. */
export function ConfirmOrCancel({ confirmLabel, cancelLabel, onConfirm, ...props }: Props) {
  const navigation = useNavigation();

  return (
    <ModalActions>
      <Button
        testID="confirmButton"
        label={confirmLabel}
        loading={props.isBusy}
        onPress={onConfirm}
      />
      <Button
        outlined
        testID="cancelButton"
        label={cancelLabel}
        disabled={props.isTooLateToCancel}
        onPress={() => navigation.goBack()}
      />
    </ModalActions>
  );
}

import { useNavigation } from '@react-navigation/native';
import { Button } from '#app/design-system/buttons/Button';
import type { BoxProps } from '#app/design-system/primitives';
import { ModalActions } from './ModalActions';

type Props = Pick<BoxProps, 'marginTop'> & {
  confirmLabel: string;
  cancelLabel: string;
  isBusy?: boolean;
  isTooLateToCancel?: boolean;
  onConfirm(): void;
};

/** The two buttons of a modal that asks for a confirmation. The second closes the modal. */
export function ConfirmOrCancel(props: Props) {
  const navigation = useNavigation();

  return (
    <ModalActions marginTop={props.marginTop}>
      <Button
        testID="confirmButton"
        label={props.confirmLabel}
        loading={props.isBusy}
        onPress={props.onConfirm}
      />
      <Button
        outlined
        testID="cancelButton"
        label={props.cancelLabel}
        disabled={props.isTooLateToCancel}
        onPress={() => navigation.goBack()}
      />
    </ModalActions>
  );
}

import type { PropsWithChildren } from 'react';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Modal } from '#app/design-system/modal/Modal';
import { type IconName, Text } from '#app/design-system/primitives';

type Props = {
  icon: IconName;
  title: string;
  paragraphs: readonly string[];
  /** A screen reader's escape gesture closes it without any button. */
  onEscape?(): void;
};

/** A message, with its children as the buttons that lead out. */
export function ResaleDialog(props: PropsWithChildren<Props>) {
  const { icon, title, paragraphs, onEscape, children } = props;

  return (
    <Modal noClose title={title} headIconNames={[icon]} onClose={onEscape}>
      <Text centered>{paragraphs.join('\n\n')}</Text>
      <ModalActions marginTop="l">{children}</ModalActions>
    </Modal>
  );
}

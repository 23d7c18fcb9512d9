import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Button } from '#app/design-system/buttons/Button';
import { Modal } from '#app/design-system/modal/Modal';
import { useIntl } from '#app/intl';
import { ModalActions } from './ModalActions';

type Props = ComponentProps<typeof Modal> & { smallBtn?: boolean };

/** An information modal, with one button that closes it. */
export function InfoModal({ smallBtn, children, ...layout }: Props) {
  const { t } = useIntl();
  const navigation = useNavigation();

  return (
    <Modal {...layout}>
      {children}
      <ModalActions marginTop="xs">
        <Button
          label={t(smallBtn ? 'common.cta.gotIt' : 'common.cta.ok')}
          onPress={() => navigation.goBack()}
        />
      </ModalActions>
    </Modal>
  );
}

import { useNavigation, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { useFailureText } from '#app/components/failures/useFailureText';
import { Button } from '#app/design-system/buttons/Button';
import { Modal } from '#app/design-system/modal/Modal';
import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { ModalRoutes } from '#app/routes';
import { ModalActions } from './ModalActions';

/** A modal that passes its own text has no cause. */
type Params = Partial<ModalRoutes['ErrorModal']>;

/** Says that a request has failed, with default texts unless others are passed. */
export function ErrorModal({ children }: PropsWithChildren<object>) {
  const { t } = useIntl();
  const navigation = useNavigation();
  const { cause = 'connection', onClose }: Params = useRoute().params ?? {};
  const failureText = useFailureText(cause);

  const leave = () => {
    navigation.goBack();
    onClose?.();
  };

  return (
    <Modal
      title={t('common.modal.networkError.title')}
      headIconNames={['alert48']}
      noClose={!!onClose}
    >
      {children ?? <Text centered>{failureText}</Text>}
      <ModalActions marginTop="l" marginBottom="s">
        {onClose ? (
          <Button testID="close-button" label={t('common.cta.close')} onPress={leave} />
        ) : (
          <Button
            testID="refresh-button"
            label={t('common.cta.refresh')}
            icon="arrowCircle16"
            onPress={leave}
          />
        )}
      </ModalActions>
    </Modal>
  );
}

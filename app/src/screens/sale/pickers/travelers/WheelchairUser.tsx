import { useEffect, useRef, useState } from 'react';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Button, Form, Modal, useForm } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import {
  validateAnswers,
  type WheelchairAnswers,
  withoutWheelchairUser,
  withWheelchairUser,
} from './wheelchairAnswers';
import { WheelchairQuestions } from './WheelchairQuestions';
import { WheelchairUserConfirmation } from './WheelchairUserConfirmation';

export function WheelchairUser({
  navigation,
  route: { params },
}: ModalProps<'WheelchairUserModal'>) {
  const { initialValues: travelers, onSubmit } = params;
  const { t } = useIntl();
  const [confirmed, setConfirmed] = useState<WheelchairAnswers>();
  const form = useForm<WheelchairAnswers>({
    initialValues: { hasDisabilityCard: false },
    validate: validateAnswers,
    onSubmit: setConfirmed,
  });

  // Reported on removal: a screen reader's escape gesture closes the modal without any button.
  const outcome = useRef(withoutWheelchairUser(travelers));
  useEffect(
    () => navigation.addListener('beforeRemove', () => onSubmit(outcome.current)),
    [navigation, onSubmit],
  );

  const add = () => {
    if (!confirmed) return form.submit();
    outcome.current = withWheelchairUser(travelers, confirmed);
    navigation.goBack();
  };

  return (
    <Modal noClose headIconNames={['wheelChair48']} title={t('common.modal.wheelchairUser.title')}>
      {confirmed ? (
        <WheelchairUserConfirmation
          hasWheelChair={confirmed.hasWheelchair}
          hasDisabilityCard={confirmed.hasDisabilityCard}
        />
      ) : (
        <Form form={form}>
          <WheelchairQuestions form={form} travelers={travelers} />
        </Form>
      )}
      <ModalActions marginTop="m">
        {!confirmed || confirmed.hasWheelchair ? (
          <Button label={t('common.cta.add')} onPress={add} />
        ) : null}
        <Button outlined label={t('common.cta.close')} onPress={() => navigation.goBack()} />
      </ModalActions>
    </Modal>
  );
}

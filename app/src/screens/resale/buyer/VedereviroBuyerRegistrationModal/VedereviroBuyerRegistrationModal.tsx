import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { BadgeText, Button, Form, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { SignupFields } from './SignupFields';
import { useWaitingListForm } from './useWaitingListForm';
import { WantedJourneyRecap } from './WantedJourneyRecap';

export function VedereviroBuyerRegistrationModal({
  navigation,
  route: { params },
}: ModalProps<'VedereviroBuyerRegistrationModal'>) {
  const { t } = useIntl();
  const texts = t('common.modal.vedereviro.buyerWaitingListSignup');
  const { secondary } = useTheme().colors;
  const form = useWaitingListForm(params);
  const refusal = useSelector(Store.Sale.selectors.vedereviroErrorMessageSelector);
  const isOnTheList = refusal === 'VEDEREVIRO_USER_ALREADY_ON_THE_WAITING_LIST';
  const { scoreMessage } = params.service.vedereviro;

  return (
    <Modal noClose title={texts.title} headIconNames={['waitingList48']}>
      <Form form={form}>
        <Column>
          <Text centered>{texts.description.join('\n\n')}</Text>
          {scoreMessage ? (
            <Text centered weight="medium" color={secondary.main}>
              {scoreMessage}
            </Text>
          ) : null}
          <WantedJourneyRecap {...params} />
          <SignupFields />
          <BadgeText badgeType="error" size="s" label={isOnTheList ? texts.errorMsg : refusal} />
        </Column>
        <ModalActions marginTop="s">
          <Button submit loadingIsManagedByForm label={t('common.cta.validate')} />
          <Button outlined label={t('common.cta.giveUp')} onPress={() => navigation.goBack()} />
        </ModalActions>
      </Form>
    </Modal>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

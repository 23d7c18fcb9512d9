import { Constants, Store } from '@zenta/core';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { Button, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { useBookingReturn } from '../../useBookingReturn';
import { BookedJourney } from './BookedJourney';
import { DirectionChoice } from './DirectionChoice';
import { useSeatOffer } from './useSeatOffer';

export function SellerRegistrationForm() {
  const { t } = useIntl();
  const texts = t('common.modal.sellerRegistrationForm');
  const { outbound, inbound } = useSelector(Store.AfterSale.selectors.cartRecapSelector) ?? {};
  const { choices, canSend, isSending, send, withdraw } = useSeatOffer();
  const returnToBooking = useBookingReturn();

  return (
    <Modal noClose title={texts.title.general} headIconNames={['arrowDoubleHorizontalBicolor48']}>
      <Column>
        <Text centered>
          {t('common.modal.sellerRegistrationForm.subtitle1', {
            percentage: Constants.SELLER_REFUND_PERCENTAGE,
          })}
        </Text>
        <Text centered weight="medium">
          {texts.subtitle2}
        </Text>
        <View>
          {outbound ? <BookedJourney journey={outbound} /> : null}
          {inbound ? <BookedJourney journey={inbound} /> : null}
        </View>
        {choices.map(choice => (
          <DirectionChoice
            key={choice.direction}
            {...choice}
            onWithdraw={() => withdraw(choice.direction)}
          />
        ))}
        <Text size="s">{texts.consent.subTitle}</Text>
      </Column>
      <ModalActions marginTop="s">
        <Button label={texts.continue} disabled={!canSend} loading={isSending} onPress={send} />
        <Button
          outlined
          label={t('common.cta.giveUp')}
          disabled={isSending}
          onPress={returnToBooking}
        />
      </ModalActions>
    </Modal>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;

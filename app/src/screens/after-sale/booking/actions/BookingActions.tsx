import type { AfterSaleTypes } from '@zenta/core';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { SectionHeader, SquareButton } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import { sharing } from '#app/phone/device/sharing';
import { fireAndForget } from '#app/phone/fireAndForget';
import { type ActionButton, BookingActionButtons } from './BookingActionButtons';
import { AddedPassengerPrices, Description, NameChangePrice } from './descriptions';
import { type ExchangeProps, useExchangeButton } from './useExchangeButton';

type Props = ExchangeProps & {
  displayActions: AfterSaleTypes.DisplayActions;
  shareMessage?: string | null;
  myVouchersOnPress(): void;
  updatePassengerInfoOnPress(): void;
  addPassengerOnPress(): void;
  addEventsToCalendar(): void;
};

export function BookingActions(props: Props) {
  const { bookingRules: rules, shareMessage } = props;
  const { t } = useIntl();
  const changes = useChangeButtons(props);
  const information = useInformationButtons(props);

  const share = () => {
    if (shareMessage) fireAndForget(() => sharing.share(shareMessage), 'The trip was not shared');
  };

  return (
    <Column paddingHorizontal="xs">
      {rules.canModify ? (
        <Section title={t('afterSale.booking.modifyMyTrip')} buttons={changes} />
      ) : null}
      <Section title={t('afterSale.booking.informationTitle')} buttons={information} />
      {props.displayActions.canShareMessage ? (
        <SquareButton
          icon="share16"
          leftContents={t('confirmation.actions.shareMyBooking')}
          onPress={share}
        />
      ) : null}
      {rules.cancelledBooking || rules.isPassed ? null : (
        <SquareButton
          icon="calendarMonth16"
          leftContents={t('afterSale.booking.addToCalendar')}
          onPress={() => props.addEventsToCalendar()}
        />
      )}
    </Column>
  );
}

function Section({ title, buttons }: { title: string; buttons: ActionButton[] }) {
  if (buttons.length === 0) return null;

  return (
    <Box marginVertical="xxs">
      <SectionHeader title={title} containerStyle={CLOSE_TO_BUTTONS} />
      <BookingActionButtons buttons={buttons} />
    </Box>
  );
}

function useChangeButtons(props: Props) {
  const { bookingRules: rules, displayActions } = props;
  const texts = useIntl().t('afterSale.booking');
  const fillColor = useTheme().colors.secondary.main;
  const exchange = useExchangeButton(props);
  const canAddPassengers =
    (rules.canAddChildren && displayActions.addChildren) ||
    (rules.canAddAnimal && displayActions.addPets);

  const buttons: (ActionButton | false | undefined)[] = [
    !props.rebookOverride && exchange && { ...exchange, icon: 'go48', fillColor },
    (rules.canVedereviroOutbound || rules.canVedereviroInbound) && {
      icon: 'arrowDoubleHorizontalBicolor48',
      label: texts.sellMySeat.title,
      description: <Description>{texts.sellMySeat.description}</Description>,
      onPress: () => props.handleModalAction('SellerRegistrationFormModal'),
    },
    rules.canChangeName && {
      icon: 'ticket48',
      fillColor,
      label: texts.infoModification.title,
      description: <NameChangePrice isFree={rules.isChangeInfoFree} />,
      onPress: props.updatePassengerInfoOnPress,
    },
    canAddPassengers && {
      icon: 'adultPinkHead48',
      fillColor,
      label: texts.addPassengers.title,
      description: <AddedPassengerPrices />,
      onPress: props.addPassengerOnPress,
    },
  ];
  return buttons.filter(button => !!button);
}

function useInformationButtons({ myVouchersOnPress, handleModalAction }: Props): ActionButton[] {
  const { myVouchers, askAssistance } = useIntl().t('afterSale.booking');

  return [
    {
      icon: 'voucher48',
      label: myVouchers.title,
      description: <Description>{myVouchers.description}</Description>,
      onPress: myVouchersOnPress,
    },
    {
      icon: 'assistance48',
      label: askAssistance,
      onPress: () => handleModalAction('AskAssistanceModal'),
    },
  ];
}

const CLOSE_TO_BUTTONS = { marginBottom: 16 };

const Column = styled(Box)`
  row-gap: ${activeTheme.spaces.xs}px;
`;

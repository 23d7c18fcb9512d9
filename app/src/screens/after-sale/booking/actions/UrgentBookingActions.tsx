import { type AfterSaleTypes, type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useIntl } from '#app/intl';
import { type CancelOverrides, overridesOfTrains } from '../notices';
import { type ActionButton, BookingActionButtons } from './BookingActionButtons';
import { Description, HtmlDescription } from './descriptions';
import { type ExchangeProps, useExchangeButton } from './useExchangeButton';

const { checkIsFullBookingByDirection } = Store.AfterSale.actions;

type Direction = APITypes.Direction;

type Props = ExchangeProps & {
  bookingCanBeCancelled?: boolean;
  cancelOverrides: CancelOverrides;
  stayOverride: Record<Direction, AfterSaleTypes.StayOverride[]>;
};

/** The choices of a traveller whose train is disrupted. */
export function UrgentBookingActions(props: Props) {
  const exchange = useExchangeButton(props);
  const buttons = [...useStayButtons(props), ...useRefundButton(props)];
  if (exchange && props.rebookOverride) buttons.push({ ...exchange, icon: 'go24' });

  return <BookingActionButtons buttons={buttons.map(button => ({ ...button, theme: 'error' }))} />;
}

function useStayButtons({ stayOverride, handleModalAction }: Props): ActionButton[] {
  const { t } = useIntl();
  const dispatch = useDispatch();

  const stay = (direction: Direction, train: AfterSaleTypes.StayOverride) => {
    const { segmentIndex, mustChangeStations } = train;
    if (mustChangeStations)
      return handleModalAction('ChangeStationsModal', direction, segmentIndex);

    dispatch(
      checkIsFullBookingByDirection({ direction }, ({ data }) =>
        data?.full
          ? handleModalAction(
              'FullServicesModal',
              direction,
              segmentIndex,
              'confirmStayOverrideError',
            )
          : handleModalAction('ConfirmStayOverrideModal', direction, segmentIndex),
      ),
    );
  };

  return (['outbound', 'inbound'] as const).flatMap(direction =>
    stayOverride[direction]
      .filter(train => train.showStayOverrideButton)
      .map(train => ({
        icon: 'standard24',
        label: t('afterSale.booking.stayOnTrain.button.label', {
          origin: train.departureStationName,
          destination: train.arrivalStationName,
        }),
        description: (
          <Description>{t('afterSale.booking.stayOnTrain.button.description')}</Description>
        ),
        onPress: () => stay(direction, train),
      })),
  );
}

function useRefundButton({ cancelOverrides, ...props }: Props): ActionButton[] {
  const { t } = useIntl();
  const [first] = overridesOfTrains(cancelOverrides);
  if (!props.bookingCanBeCancelled || !first) return [];

  return [
    {
      icon: 'euro48',
      label: t('common.cancelAndRefund'),
      description: (
        <HtmlDescription html={cancelOverrides.booking?.messageButton || first.messageButton} />
      ),
      onPress: () => props.handleModalAction('RefundByVoucherModal'),
    },
  ];
}

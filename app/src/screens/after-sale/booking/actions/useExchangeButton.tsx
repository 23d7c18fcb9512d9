import type { AfterSaleTypes } from '@zenta/core';
import { useIntl } from '#app/intl';
import type { HandleModalAction } from '../useModalAndReload';
import { HtmlDescription } from './descriptions';

export type ExchangeProps = {
  bookingRules: AfterSaleTypes.BookingRules;
  /** A journey is disrupted, which makes its exchange an urgent action. */
  rebookOverride: boolean;
  /** HTML. */
  exchangeButtonFee?: string | null;
  handleModalAction: HandleModalAction;
};

/** Undefined when neither journey may be exchanged. */
export function useExchangeButton(props: ExchangeProps) {
  const { t } = useIntl();
  const { canRebookOutbound, canRebookInbound } = props.bookingRules;
  if (!canRebookOutbound && !canRebookInbound) return undefined;

  return {
    label: t('afterSale.booking.changeTicketDate.title'),
    description: <HtmlDescription html={props.exchangeButtonFee} />,
    onPress: () => props.handleModalAction('TicketExchangeModal'),
  };
}

import { type APITypes, Constants, type i18nTypes } from '@zenta/core';
import { getMomentTzDate } from '#app/intl';

type Override = Partial<NonNullable<APITypes.Travel['rebookOverrides']>[number]>;

export type ExchangeTerms = {
  hasSearchedWithFlex?: boolean;
  /** Special terms for some days, given after a disruption. */
  rebookOverrides?: readonly Override[];
  isOutboundAndInboundExchangeTunnel?: boolean;
};

const covers = ({ circulationStartDate: start, circulationEndDate: end }: Override, day: string) =>
  !!start && !!end && dayOf(start) <= day && day <= dayOf(end);

const dayOf = (date: string) => getMomentTzDate(date).format(Constants.DATE_PARSING_FORMAT);

/** What an exchange for a train of that day costs. */
export function exchangePriceLabel(t: i18nTypes.Translate, terms: ExchangeTerms, day = '') {
  const { hasSearchedWithFlex, rebookOverrides, isOutboundAndInboundExchangeTunnel } = terms;
  const override = rebookOverrides?.find(entry => entry.messageResult && covers(entry, day));

  // Terms inherited from the other direction hold only when both are exchanged.
  if (override && (!override.herited || isOutboundAndInboundExchangeTunnel))
    return override.messageResult;

  return t(`common.modal.ticketExchange.${hasSearchedWithFlex ? 'flex' : 'full'}ExchangePrice`);
}

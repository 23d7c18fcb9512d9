import type { APITypes, i18nTypes, ThemeTypes } from '@zenta/core';
import type { FontSize, Space } from '#app/design-system/styling';
import type { FontWeight } from '#app/design-system/theme/typeface';

type Amount = number | null;

/** In euros. A sale fills the first five only. */
export type TotalPrices = {
  outbound?: Amount;
  inbound?: Amount;
  total?: Amount;
  totalVouchers?: Amount;
  totalDiscount?: Amount;
  initialTotal?: Amount;
  newTotal?: Amount;
  leftToPay?: Amount;
  outboundTicketDifference?: Amount;
  inboundTicketDifference?: Amount;
  newOutboundTicket?: Amount;
  newInboundTicket?: Amount;
  totalExchangeProvisionalFees?: Amount;
  outboundProvisionalCompensationFees?: Amount;
  inboundProvisionalCompensationFees?: Amount;
  totalProvisionalCompensationFees?: Amount;
};

export type PricedBooking = {
  scope?: 'sale' | 'after-sale';
  state?: 'initial' | 'provisional';
  direction?: APITypes.Direction | 'both';
  totalPrices: TotalPrices;
  hasDiscountCard?: boolean;
  isExchangeTunnel?: boolean;
};

type Type = { size?: FontSize; weight?: FontWeight };

export type PriceLine = {
  label: string;
  price: number;
  labelProps?: Type & { color?: string; accessibilityRole?: 'header' };
  priceProps?: Type & { priceColor?: string };
  /** Notes under the line. */
  priceInfos?: string[];
  plusSign?: boolean;
  divider?: boolean;
  wrapProps?: { marginTop?: Space; marginBottom?: Space };
};

type Look = Omit<PriceLine, 'label' | 'price'>;

const BY_DIRECTION = {
  outbound: { name: 'Outbound', newTicket: 'newOutboundTicket' },
  inbound: { name: 'Inbound', newTicket: 'newInboundTicket' },
} as const;

export function priceLines(
  { scope, state, direction = 'both', totalPrices: prices, ...booking }: PricedBooking,
  t: i18nTypes.Translate,
  colors: ThemeTypes.Palette,
): PriceLine[] {
  const strong = { color: colors.common.black, size: 'm', weight: 'bold' } as const;
  const reduction: Look = { priceProps: { priceColor: colors.primary.main } };
  const surcharge: Look = { plusSign: true, labelProps: strong };
  const grandTotal: Look = {
    divider: true,
    labelProps: { ...strong, size: 'l' },
    priceProps: { priceColor: colors.secondary.main, size: 'l', weight: 'bold' },
  };

  /** A price of 0 has its line, a missing one has none. */
  const line = (label: string, price?: Amount, look?: Look): PriceLine[] =>
    typeof price === 'number' ? [{ label, price, ...look }] : [];

  const deduction = (label: string, amount?: Amount, look?: Look) =>
    amount ? line(label, -amount, { ...reduction, ...look }) : [];

  const difference = (label: string, price: number, notRefunded: string[]) =>
    line(label, price, { ...surcharge, wrapProps: { marginBottom: 'm' }, priceInfos: notRefunded });

  const feesNote = (
    key: 'ticketDifferenceInfo' | 'totalModificationDifferenceInfo',
    price?: Amount,
  ) => (price && price > 0 ? [t(`cartSummary.${key}`, { price })] : []);

  const ticketsAndDeductions = (directions: readonly APITypes.Direction[]) => [
    ...directions.flatMap(way =>
      line(t(`cartSummary.total${BY_DIRECTION[way].name}`), prices[way]),
    ),
    ...deduction(t('cartSummary.totalVoucher'), prices.totalVouchers),
    ...deduction(t('cartSummary.totalDiscount'), prices.totalDiscount),
  ];

  const exchangeOf = (way: APITypes.Direction) => {
    const { name, newTicket } = BY_DIRECTION[way];
    const price = prices[`${way}TicketDifference`];
    if (typeof price !== 'number') return [];

    return [
      ...line(t(`cartSummary.total${name}Exchange`), prices[way]),
      ...line(t(`cartSummary.${newTicket}`), prices[newTicket]),
      ...difference(
        t(`cartSummary.${way}TicketDifference`),
        price,
        feesNote('ticketDifferenceInfo', prices[`${way}ProvisionalCompensationFees`]),
      ),
    ];
  };

  const both = ['outbound', 'inbound'] as const;
  const covered = direction === 'both' ? both : [direction];
  const fees = prices.totalExchangeProvisionalFees;

  const sale = () => [
    ...ticketsAndDeductions(both),
    ...line(t('cartSummary.total'), prices.total, grandTotal),
  ];

  const asBooked = () => [
    ...ticketsAndDeductions(covered),
    ...line(t('cartSummary.totalPaidByCB'), prices.total, {
      ...grandTotal,
      labelProps: { ...grandTotal.labelProps, accessibilityRole: 'header' },
    }),
    ...line(t('cartSummary.total'), prices.initialTotal, grandTotal),
  ];

  const exchange = () => [
    ...covered.flatMap(exchangeOf),
    ...line(t('cartSummary.totalExchangeProvisionalFees'), fees, surcharge),
    ...deduction(t('cartSummary.totalVoucher'), prices.totalVouchers, { labelProps: strong }),
  ];

  const modification = () => [
    ...line(t('cartSummary.initialTotal'), prices.initialTotal, {
      labelProps: { size: 'm', weight: 'bold' },
    }),
    ...line(t('cartSummary.newTotal'), prices.newTotal, { labelProps: strong }),
    ...difference(
      t('cartSummary.totalModificationDifference'),
      // A cheaper booking is not refunded.
      Math.max((prices.outboundTicketDifference ?? 0) + (prices.inboundTicketDifference ?? 0), 0),
      feesNote('totalModificationDifferenceInfo', prices.totalProvisionalCompensationFees),
    ),
    ...line(t('cartSummary.totalModificationProvisionalFees'), fees, surcharge),
    ...deduction(t('cartSummary.totalVoucher'), prices.totalVouchers),
  ];

  const leftToPay = () => {
    const newTotal = prices[direction === 'both' ? 'newTotal' : BY_DIRECTION[direction].newTicket];
    const notes = [
      booking.isExchangeTunnel &&
        typeof newTotal === 'number' &&
        t('cartSummary.newTotalInfo', { direction: t(`common.direction.${direction}`), newTotal }),
      booking.hasDiscountCard && t('cartSummary.discountCardsInfo'),
    ];
    return line(t('cartSummary.leftToPay'), prices.leftToPay, {
      ...grandTotal,
      plusSign: true,
      wrapProps: { marginTop: 'xxs' },
      priceInfos: notes.filter(note => typeof note === 'string'),
    });
  };

  if (scope === 'sale' && state === 'provisional') return sale();
  if (scope === 'after-sale' && state === 'initial') return asBooked();
  if (scope === 'after-sale' && state === 'provisional')
    return [...(booking.isExchangeTunnel ? exchange() : modification()), ...leftToPay()];
  return [];
}

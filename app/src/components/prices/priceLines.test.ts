import { i18n, Theme } from '@zenta/core';
import { type PricedBooking, priceLines } from './priceLines';

const sale = { scope: 'sale', state: 'provisional' } as const;
const booked = { scope: 'after-sale', state: 'initial' } as const;
const modification = { scope: 'after-sale', state: 'provisional' } as const;
const exchange = { ...modification, isExchangeTunnel: true };

const NOT_REFUNDED = 'Negative (€4) differences between initial and new tickets are not refunded.';

it.each<[string, PricedBooking, (string | number)[][]]>([
  [
    'a sale with a voucher and a free return',
    {
      ...sale,
      direction: 'outbound',
      totalPrices: { outbound: 25, inbound: 0, totalVouchers: 5, totalDiscount: 0, total: 20 },
    },
    [
      ['Total price of the initial outbound ticket', 25],
      ['Total price of the initial inbound ticket', 0],
      ['Discount coupon', -5],
      ['Total', 20],
    ],
  ],
  ['a sale that has not begun', { ...sale, state: 'initial', totalPrices: { total: 20 } }, []],
  [
    'the return of a paid booking',
    {
      ...booked,
      direction: 'inbound',
      totalPrices: { outbound: 25, inbound: 30, totalDiscount: 5, total: 50, initialTotal: 55 },
    },
    [
      ['Total price of the initial inbound ticket', 30],
      ['Total discount', -5],
      ['Total paid by credit card', 50],
      ['Total', 55],
    ],
  ],
  [
    'an exchange of the outbound for a cheaper one',
    {
      ...exchange,
      direction: 'outbound',
      hasDiscountCard: true,
      totalPrices: {
        outbound: 25,
        newOutboundTicket: 21,
        outboundTicketDifference: 0,
        outboundProvisionalCompensationFees: 4,
        inboundTicketDifference: 7,
        totalExchangeProvisionalFees: 10,
        totalVouchers: 3,
        newTotal: 35,
        leftToPay: 7,
      },
    },
    [
      ['Previous Outbound Ticket', 25],
      ['New Outbound Ticket', 21],
      ['Exchange tariff difference (Outbound Ticket)', 0, NOT_REFUNDED],
      ['Change fee', 10],
      ['Discount coupon', -3],
      [
        'Difference to be paid',
        7,
        'The total amount of your outbound ticket is €21.',
        'Discounts are applied automatically',
      ],
    ],
  ],
  [
    'an exchange in which only the return has a difference',
    {
      ...exchange,
      direction: 'both',
      totalPrices: { outbound: 25, inbound: 30, inboundTicketDifference: 7 },
    },
    [
      ['Previous Inbound Ticket', 30],
      ['Exchange tariff difference (Inbound Ticket)', 7],
    ],
  ],
  [
    'a modification that makes the booking cheaper',
    {
      ...modification,
      totalPrices: {
        initialTotal: 55,
        newTotal: 51,
        outboundTicketDifference: -6,
        inboundTicketDifference: 2,
        totalProvisionalCompensationFees: 4,
        totalExchangeProvisionalFees: 0,
        leftToPay: 0,
      },
    },
    [
      ['Total before changes', 55],
      ['Total after changes', 51],
      ['Change price difference', 0, NOT_REFUNDED],
      ['Modification fee', 0],
      ['Difference to be paid', 0],
    ],
  ],
  [
    'a modification without amounts',
    { ...modification, totalPrices: {} },
    [['Change price difference', 0]],
  ],
])('lists the prices of %s', (_, booking, expected) => {
  const lines = priceLines(booking, i18n({ locale: 'en-GB' }).t, Theme.getTheme().colors);

  expect(lines.map(({ label, price, priceInfos = [] }) => [label, price, ...priceInfos])).toEqual(
    expected,
  );
});

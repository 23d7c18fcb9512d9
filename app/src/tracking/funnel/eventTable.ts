import { type APITypes, Utils } from '@zenta/core';
import type { TrackedBooking } from '#app/tracking/trackedBooking';
import type { TrackableItem, TrackableService } from './items';
import {
  couponOf,
  optionList,
  resultList,
  ticketItem,
  type TrackableOption,
  type TrackableVoucher,
} from './lists';
import { getTransactionId } from './payloads';
import {
  cartFields,
  CURRENCY,
  type Item,
  type PianoFunnelEvent,
  productFields,
  ticketUnitPrice,
} from './pianoEvents';
import { calculateProductPriceTaxIncluded, getUnitPrice } from './prices';

type Direction = APITypes.Direction;

export type TrackedCart = {
  id?: string;
  items: TrackableItem[];
  total?: number;
  vouchers: readonly TrackableVoucher[];
  booking?: TrackedBooking;
};

type Offers = { results: TrackableItem[]; options: TrackableItem[]; ticket?: TrackableItem };

export type FunnelContext = Record<Direction, Offers> & {
  sale: TrackedCart;
  /** Its total is negative when the traveller is refunded. */
  afterSale: TrackedCart & { leftToPay?: number };
  bookingHash?: string;
};

export type FunnelExtra = {
  journeySearchService?: TrackableService & { packages?: { passengers: readonly unknown[] }[] };
  addedOptions?: readonly TrackableOption[];
};

export type EcommerceEvent = {
  eventType: string;
  pianoEvents: PianoFunnelEvent[];
  items: Item[];
  itemListId?: string;
  itemListName?: string;
  currency?: string;
  transactionId?: string;
  affiliation?: string;
  tax?: string;
  value?: number;
  coupon?: string;
  discount_value?: number;
};

type Builder = (extra: FunnelExtra) => EcommerceEvent;

function required<Name extends keyof FunnelExtra>(extra: FunnelExtra, name: Name) {
  const value = extra[name];
  if (!value) throw new Error(`missing extra params <${name}>`);
  return value;
}

/** An event that is sent to Piano Analytics once for each item. */
const perItem = (
  eventType: string,
  pianoEventType: string,
  items: Item[],
  { priceOf = (item: Item) => item.price, cartId }: PerItem = {},
) => ({
  eventType,
  items,
  pianoEvents: items.map(item => ({
    pianoEventType,
    ...productFields(item, priceOf(item)),
    cart_id: cartId,
  })),
});

type PerItem = { priceOf?: (item: Item) => Item['price']; cartId?: string };

const resultSteps = (direction: Direction, context: FunnelContext) => ({
  list: () => ({
    ...perItem('view_item_list', 'product.display', context[direction].results),
    ...resultList(direction),
  }),

  select(extra: FunnelExtra) {
    const service = required(extra, 'journeySearchService');
    const quantity = service.packages?.[0]?.passengers.length ?? 0;
    const items = [ticketItem({ direction, service }, { quantity })];
    return {
      ...perItem('select_item', 'product.click', items, {
        priceOf: calculateProductPriceTaxIncluded,
      }),
      ...resultList(direction),
    };
  },
});

function optionSteps(direction: Direction, context: FunnelContext) {
  const { options, ticket } = context[direction];
  const tickets = ticket ? [ticket] : [];
  const cartId = context.sale.id;

  const added = (extra: FunnelExtra) =>
    required(extra, 'addedOptions').map(({ id, optionName, quantity, price }) => ({
      ...options.find(({ itemId }) => itemId.split('|').at(-1) === (id ?? optionName)),
      quantity,
      price,
    }));

  return {
    list: () => ({
      ...perItem('view_item_list', 'product.display', options),
      ...optionList(direction),
    }),
    viewOptions: (extra: FunnelExtra) => ({
      ...perItem('view_item', 'product.page_display', added(extra)),
      ...optionList(direction),
    }),
    add: (extra: FunnelExtra) =>
      perItem('add_to_cart', 'product.add_to_cart', added(extra), { cartId }),
    viewTicket: () =>
      perItem('view_item', 'product.page_display', tickets, { priceOf: ticketUnitPrice }),
    addTicket: () => ({
      ...perItem('add_to_cart', 'product.add_to_cart', tickets, {
        priceOf: ticketUnitPrice,
        cartId,
      }),
      ...optionList(direction),
      // Reports expect the singular for this one list.
      itemListId: `${direction}-option`,
    }),
  };
}

const cartStep =
  (eventType: string, pianoEventType: string, { id, total, items }: TrackedCart) =>
  () => ({ eventType, items, pianoEvents: [{ pianoEventType, ...cartFields(id, total) }] });

const purchasedPriceOf = (item: TrackableItem) =>
  item.itemCategory === 'ticket'
    ? calculateProductPriceTaxIncluded({ ...item, price: item.ticketsPrice ?? item.price })
    : item.price;

function purchaseOf({ id, items, total, vouchers, booking }: TrackedCart): EcommerceEvent {
  const transactionId = getTransactionId(booking);
  const coupon = couponOf(vouchers);

  return {
    eventType: 'purchase',
    pianoEvents: [
      {
        pianoEventType: 'transaction.confirmation',
        transaction_id: transactionId,
        ...cartFields(id, total),
        transaction_promocode: coupon,
      },
      { pianoEventType: 'transaction_all' },
      ...items.map(item => ({
        pianoEventType: 'product.purchased',
        transaction_id: transactionId,
        ...cartFields(id, item.price, item.currency),
        ...productFields(item, purchasedPriceOf(item)),
      })),
    ],
    currency: CURRENCY,
    transactionId,
    affiliation: '',
    tax: '',
    value: total,
    coupon,
    discount_value: Utils.price.roundPrice(vouchers.reduce((sum, { amount }) => sum + amount, 0)),
    items: items.map(item => ({ ...item, price: getUnitPrice(booking, item.itemVariant) })),
  };
}

const tableOf = (context: FunnelContext) => ({
  saleResultOutboundTravel: resultSteps('outbound', context),
  saleResultInboundTravel: resultSteps('inbound', context),
  saleOptionOutboundTravel: optionSteps('outbound', context),
  saleOptionInboundTravel: optionSteps('inbound', context),
  saleContactForm: {
    beginCheckout: cartStep('begin_checkout', 'cart.display', context.sale),
    addAddressInfo: cartStep('add_address_info', 'cart.delivery', context.sale),
  },
  saleCartSummary: { view: cartStep('view_cart', 'cart.recap', context.sale) },
  salePayment: { add: cartStep('add_payment_info', 'cart.payment', context.sale) },
  saleConfirmation: { purchase: () => purchaseOf(context.sale) },
  afterSalePayment: {
    add: cartStep('add_payment_info', 'cart.payment', {
      ...context.afterSale,
      total: context.afterSale.leftToPay,
    }),
  },
  afterSaleConfirmation: { purchase: () => purchaseOf(context.afterSale) },
});

type Table = ReturnType<typeof tableOf>;
export type Funnel = keyof Table;
export type FunnelStep<Name extends Funnel> = keyof Table[Name] & string;

export function getEcommerceEventBuilder(funnel: string, step: string, context: FunnelContext) {
  const table: Partial<Record<string, Partial<Record<string, Builder>>>> = tableOf(context);
  return table[funnel]?.[step];
}

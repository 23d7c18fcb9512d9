/*
 * Builds the record that the app receives for a sold booking by comparing two carts: the firm one
 * in booking.cart, and the current one, which includes a pending change. travelAfterSale compares
 * a single journey and adds the new passengers, the prices and what the rules permit, and
 * afterSaleRecord puts the journeys together with the totals of the booking. firmRecord takes the
 * same path with the change hidden, so that the firm cart is compared with itself.
 */
import type { APITypes } from '@zenta/core';
import { isDeepStrictEqual } from 'node:util';
import {
  currentCart,
  DIRECTIONS,
  isAhead,
  journeysOf,
  runningLegs,
  type Booking,
} from '../bookings/booking';
import { bookingFields } from '../bookings/bookingRecord';
import { journeyIn } from '../bookings/journeys';
import {
  differenceOf,
  exchangeFeeOf,
  feesOf,
  isRenamingFree,
  NAME_FEE,
  priceOfJourney,
  totalOf,
} from '../bookings/money';
import { travelRecord } from '../bookings/travelRecord';
import { sum } from '../frame/lists';
import type { Call } from '../frame/operation';
import { CHILD_FARE, displayEuros, PET_FARE } from '../railway/fares';
import { coveredDays } from './exchange';
import { bookingOverride, disruptionOf, withOverrides } from './overrides';
import { bookingRules, journeyRules } from './rules';

type Direction = APITypes.Direction;

/**
 * The fee depends on the firm journey, not on the one that is to replace it, and is dropped when
 * coveredDays gives a result other than zero or nothing.
 */
const feeOf = (booking: Booking, direction: Direction) =>
  coveredDays(booking, direction) ? 0 : exchangeFeeOf(journeyIn(booking.cart, direction));

/** Whom the pending change adds to a journey. */
function additions(booking: Booking, direction: Direction) {
  const cart = currentCart(booking);
  const journey = journeyIn(cart, direction);
  const legs = runningLegs(journey);
  // Going from 1 pet to 3 adds 2. Going from 1 to none gives 0, never a negative count.
  const pets = Math.max(0, journey.nbAnimal - journeyIn(booking.cart, direction).nbAnimal);
  // New children are those who have a place on the first running leg but are not in the firm cart.
  // Without a running leg there are none.
  const children = (legs[0]?.places ?? [])
    .filter(({ passengerId }) => !booking.cart.passengers.some(({ id }) => id === passengerId))
    .map(({ passengerId }) => ({ passengerId }));

  // The price of the pets is a total, so 2 pets on 2 legs pay the fare four times. unitPrice is
  // for one child over all the legs and is not multiplied by the number of children.
  return {
    addedAnimalProvisionalCount: pets,
    animalProvisionalCount: pets,
    animalProvisionalPrice: pets * PET_FARE * legs.length,
    addedPassengers:
      children.length > 0
        ? { passengers: children, unitPrice: CHILD_FARE * legs.length }
        : undefined,
  } satisfies Partial<APITypes.Travel>;
}

function travelAfterSale(call: Call, booking: Booking, direction: Direction): APITypes.Travel {
  const cart = currentCart(booking);
  const [journey, firm] = [journeyIn(cart, direction), journeyIn(booking.cart, direction)];
  const [now, before] = [priceOfJourney(journey, cart), priceOfJourney(firm, booking.cart)];
  const { toPay, lost } = differenceOf(booking, direction);
  const rules = journeyRules(call, booking, direction);

  // Later fields replace those of the same name from the two spreads. With 29 to pay, 24 of it for
  // an upgrade, priceToBePaid is 29 - 24 = 5. An aftersaleFee of null means that the journey is
  // not open to exchange, while 0 means that the exchange is free.
  return {
    ...travelRecord(call, journey, cart, firm),
    ...additions(booking, direction),
    oldPrice: before.price,
    newPrice: now.price,
    ticketDifference: toPay,
    provisionalCompensationFees: lost,
    // The app adds a pending upgrade to this by itself.
    priceToBePaid: Math.max(0, toPay - now.upgrade),
    upgradeProvisionalTotalPrice: now.upgrade > 0 ? now.upgrade : undefined,
    ticketsPrice: now.tickets,
    ticketsOldPrice: before.tickets,
    seatmapPriceDifference: now.seats - before.seats,
    aftersaleFee: rules.isOpen ? feeOf(booking, direction) : null,
    rebook: rules.isOpen,
    canAddOption: rules.canAddOption,
    canUpgrade: rules.canUpgrade,
    canChangeSeat: rules.canChangeSeat,
    canChangeAssistances: rules.isOpen,
    vedereviro: { canVedereviro: rules.canResell, waitingSlot: rules.isOffered ? 1 : null },
  };
}

function exchangeButtonOf(call: Call, travels: APITypes.Travel[]) {
  const { t } = call;
  // A null fee counts as 0 and the highest one is shown, so journeys with fees of 0 and 12 give
  // the text for 12.
  const fee = Math.max(...travels.map(({ aftersaleFee }) => aftersaleFee ?? 0));
  const shown = displayEuros(call, fee);
  return fee === 0
    ? t('<p>Échange <b>sans frais</b></p>', '<p>Exchange <b>without a fee</b></p>')
    : t(`<p><b>${shown}</b> par trajet</p>`, `<p><b>${shown}</b> for each journey</p>`);
}

/**
 * Includes the passengers, so an added child makes updatedCustomer true as well as a new name
 * does. The comparison is by content, because the pending cart may be a copy with equal values.
 */
const contactsOf = ({ customer, passengers }: Booking['cart']) => ({ customer, passengers });

/** With the pending change, when there is one. */
export function afterSaleRecord(call: Call, booking: Booking): APITypes.BookingRecord {
  const { t } = call;
  const cart = currentCart(booking);
  const { canModify, canAddItems, canAddChildren } = bookingRules(call, booking);
  // Overrides apply to the outbound journey alone.
  const outbound = withOverrides(call, booking, travelAfterSale(call, booking, 'outbound'));
  const inbound = cart.inbound ? travelAfterSale(call, booking, 'inbound') : null;
  const isChangeInfoFree = isRenamingFree(booking);
  const nameFee = displayEuros(call, NAME_FEE);

  // The spread comes first so that the fields below win. Removed options count as 0 in
  // totalNewOptions rather than as a negative amount, and the whole booking can be cancelled only
  // while every one of its journeys is still ahead.
  return {
    ...bookingFields(call, booking),
    isAftersale: true,
    outbound,
    inbound,
    totalOldPrice: totalOf(booking.cart),
    totalNewOptions: Math.max(0, totalOf(cart, 'options') - totalOf(booking.cart, 'options')),
    totalExchangeProvisionalFees: feesOf(booking),
    totalProvisionalCompensationFees: sum(DIRECTIONS, each => differenceOf(booking, each).lost),
    updatedCustomer: !isDeepStrictEqual(contactsOf(cart), contactsOf(booking.cart)),
    crcPending: !!booking.careFee && !booking.pendingPayment,
    paymentPending: !!booking.pendingPayment,
    canModify,
    canChangeName: canModify,
    canAddChildren,
    canAddAnimal: canAddItems,
    isChangeInfoFree,
    changeInfoText: isChangeInfoFree
      ? t('Changer de nom est gratuit.', 'A change of names is free.')
      : t(`Changer de nom coûte ${nameFee}.`, `A change of names costs ${nameFee}.`),
    canCancelOutound: outbound.rebook,
    canCancelInbound: inbound?.rebook ?? false,
    canCancelBooking: canModify && journeysOf(cart).every(journey => isAhead(call, journey)),
    cancelOverride: disruptionOf(call, booking) === 'refund' ? bookingOverride(call) : undefined,
    isOpenday: booking.peculiarity === 'openDay',
    isBlockedTooManyItems: booking.peculiarity === 'tooManyItems',
    messageExchangeButton: exchangeButtonOf(call, inbound ? [outbound, inbound] : [outbound]),
  };
}

/**
 * Hides the change in a shallow copy and leaves the booking itself untouched, so the change can
 * still be paid or confirmed later. Ending it takes dropChange.
 */
export const firmRecord = (call: Call, booking: Booking) =>
  afterSaleRecord(call, { ...booking, change: undefined });

/*
 * Turns one journey of a cart into the travel record that the app displays. Each leg's seats are
 * described first, then grouped into priced options and put into a segment, and the segments are
 * joined with the journey's totals. An optional firm journey is the baseline: with it, seats and
 * options that a pending change adds are marked as such. Cancelled legs keep their segment but do
 * not count in the fares.
 */
import type { APITypes } from '@zenta/core';
import { first, sum } from '../frame/lists';
import type { Call } from '../frame/operation';
import { familyName, requiredOptionsOf } from '../railway/families';
import {
  isAdult,
  isChild,
  packPriceOf,
  paidFareOf,
  PET_FARE,
  type Traveller,
} from '../railway/fares';
import { kilometresBetween } from '../railway/network';
import { endsOf, SERVICE_TYPES } from '../railway/rideRecords';
import { keyOfSeat } from '../seats/carriages';
import { separationOf } from '../seats/occupancy';
import { SEAT_TYPES } from '../seats/seatTypes';
import {
  firstRide,
  isCancelled,
  lastRide,
  runningLegs,
  travellersOn,
  type Cart,
  type Journey,
  type Leg,
  type Place,
} from './booking';
import { priceOfJourney } from './money';
import { optionRecords } from './options';

const CO2_GRAMS_PER_KM = 3;

/**
 * The ride is part of the reference because a passenger has a place on each train of a journey
 * with connections.
 */
export const itemRefOf = ({ ride }: Leg, passengerId: string) => `${ride.id}/${passengerId}`;

export function seatRecord({ t }: Call, { family, ride }: Leg, { carriage, number }: Place) {
  // Seat 100 is still on the lower deck and 101 is on the upper one. A number that does not parse
  // also falls to the lower deck, as its comparison is false.
  const floor = Number(number) > 100 ? t('En haut', 'Upper deck') : t('En bas', 'Lower deck');
  const usual = ride.speed === 'high' ? floor : t('En salle', 'Open coach');
  return {
    carriage,
    number,
    description: family === 'BENCH' ? t("Banquette d'appoint", 'Side bench') : usual,
  };
}

/** Chosen in a pending change: the firm journey does not have it. */
const isProvisional = ({ ride }: Leg, place: Place, firm?: Journey) =>
  !!firm &&
  !!place.choice &&
  !firm.legs
    .find(leg => leg.ride.id === ride.id)
    ?.places.some(
      each =>
        each.choice &&
        each.passengerId === place.passengerId &&
        keyOfSeat(each) === keyOfSeat(place),
    );

function seatEntries(call: Call, leg: Leg, cart: Cart, firm?: Journey) {
  const travellers = travellersOn(leg, cart);

  // Entries follow the order of the cart's passengers, not that of the places. A seat that the
  // server chose has null for its name, type, product and price, and is never provisional.
  return travellers.flatMap(passenger =>
    leg.places
      .filter(({ passengerId }) => passengerId === passenger.id)
      .map((place): APITypes.SeatMapPassenger => ({
        passengerId: passenger.id,
        itemRef: itemRefOf(leg, passenger.id),
        seat: seatRecord(call, leg, place),
        seatPrice: paidFareOf(passenger, travellers, leg.adultFare),
        name: place.choice ? call.t(...SEAT_TYPES[place.choice.type].name) : null,
        seatTypeCode: place.choice?.type ?? null,
        productCode: place.choice?.productCode ?? null,
        seatmapPrice: place.choice?.price ?? null,
        isSeatProvisional: isProvisional(leg, place, firm),
      })),
  );
}

/** One for each product among the chosen seats. */
function seatOptions({ t }: Call, entries: APITypes.SeatMapPassenger[], isAfterSale: boolean) {
  const name = t('Choix de la place', 'Choice of seat');

  // Seats without a product code drop out, and the set keeps each remaining code once, in order of
  // appearance.
  return [...new Set(entries.flatMap(({ productCode }) => productCode ?? []))].map(
    (productCode): APITypes.Option => {
      const alike = entries.filter(entry => entry.productCode === productCode);
      const added = alike.filter(({ isSeatProvisional }) => isSeatProvisional);
      // The unit price is read off the first seat, so all seats of one product must cost the same.
      // Three seats, one of them new in the change, give a quantity of 3 and an added count of 1.
      return {
        optionName: 'Seatmap',
        productCode,
        name,
        shortname: name,
        quantity: alike.length,
        price: first(alike).seatmapPrice ?? 0,
        addedProvisionalCount: isAfterSale ? added.length : undefined,
      };
    },
  );
}

function segmentRecord(call: Call, leg: Leg, cart: Cart, firm?: Journey): APITypes.Segment {
  // Renamed because `isCancelled` is also the imported test for a whole journey.
  const { ride, family, places, isCancelled: isOff } = leg;
  const seatMapPassengers = seatEntries(call, leg, cart, firm);
  const boarding = call.t(
    "L'embarquement ferme 5 minutes avant le départ.",
    'Boarding closes 5 minutes before departure.',
  );

  // `packPrice` is 0 here because travelRecord puts the sum for the whole journey on the first
  // segment.
  return {
    serviceIdentifier: ride.id,
    serviceName: ride.number,
    serviceDate: ride.day,
    name: familyName(call, family),
    productFamilyId: family,
    comfortZoneCode: family === 'PLUS' ? 'COMFORT' : 'STANDARD',
    serviceType: SERVICE_TYPES[ride.speed],
    ...endsOf(call, ride),
    packPrice: 0,
    state: isOff ? 'Cancelled' : null,
    options: seatOptions(call, seatMapPassengers, !!firm),
    requiredOptions: requiredOptionsOf(call, family),
    seatMapPassengers,
    boardingInfo: ride.speed === 'high' ? boarding : null,
    statusSeparated: separationOf(places),
  };
}

/** The app lists added passengers separately, so the totals count only the firm passengers. */
function totalsByKind(journey: Journey, cart: Cart, firm = journey) {
  const legs = runningLegs(journey);
  // The places of the first firm leg stand for the whole journey, even if that leg is cancelled.
  // Without a pending change `firm` is the journey itself.
  const booked = first(firm.legs).places.map(({ passengerId }) => passengerId);
  const faresOf = (isOfKind: (traveller: Traveller) => boolean) =>
    sum(legs, leg => {
      const travellers = travellersOn(leg, cart);
      // Only the sum is narrowed to the firm passengers. paidFareOf still gets everyone on the leg
      // as its second argument, so filtering earlier would change what it works from.
      const counted = travellers.filter(each => isOfKind(each) && booked.includes(each.id));
      return sum(counted, each => paidFareOf(each, travellers, leg.adultFare));
    });
  // With 1 firm pet and 2 in the change, 1 is counted. If the change removes it, none is.
  const pets = Math.min(journey.nbAnimal, firm.nbAnimal);

  // Pets are charged on each running leg, so one pet on two trains costs PET_FARE twice. The price
  // is null, not 0, when the cart has no pets.
  return {
    totalAdultPrice: faresOf(isAdult),
    totalChildrenPrice: faresOf(isChild),
    animalPrice: cart.nbAnimal > 0 ? pets * PET_FARE * legs.length : null,
  };
}

/** After the sale, `firm` is the same direction without the pending change. */
export function travelRecord(call: Call, journey: Journey, cart: Cart, firm?: Journey) {
  const { t } = call;
  const { price, originalPrice, discount } = priceOfJourney(journey, cart);
  const options = optionRecords(call, journey.options, firm?.options);
  // All legs are taken, so the segments keep the journey's order and cancelled trains stay
  // visible.
  const segments = journey.legs.map(leg => segmentRecord(call, leg, cart, firm));
  // Unlike the fares, this sum and the distance below include cancelled legs.
  const packPrice = sum(journey.legs, ({ family }) => packPriceOf(family));
  const kilometres = sum(journey.legs, ({ ride }) => kilometresBetween(ride.from, ride.to));
  // Grams become kilograms with one decimal: 400 km × 3 g gives 1.2. The French text swaps the
  // point for a comma.
  const co2 = ((kilometres * CO2_GRAMS_PER_KM) / 1000).toFixed(1);

  // The first segment repeats the journey's own options, so a reader should take either the
  // segments' lists or the journey's list, as adding both would count them twice.
  return {
    serviceDate: firstRide(journey).day,
    state: isCancelled(journey) ? 'Cancelled' : null,
    cancellationReason: journey.isResold ? 'VEDEREVIRO' : null,
    ...endsOf(call, firstRide(journey), lastRide(journey)),
    // The cart reads the options and the package's price of a whole journey off its first train.
    segments: segments.map((segment, index) =>
      index === 0 ? { ...segment, packPrice, options: [...options, ...segment.options] } : segment,
    ),
    options: [...options, ...segments.flatMap(segment => segment.options)],
    price,
    originalPrice,
    discount,
    priceToBePaid: null,
    ...totalsByKind(journey, cart, firm),
    messageCo2: t(
      `${co2.replace('.', ',')} kg de CO2e par voyageur`,
      `${co2} kg of CO2e for each traveller`,
    ),
    prr:
      segments.length > 1
        ? t(
            'En cas de retard, votre correspondance est garantie ou compensée.',
            'If a train is late, your connection is guaranteed or compensated.',
          )
        : null,
    assistances: journey.assisted?.map(passengerId => ({ passengerId })),
    vedereviro: { canVedereviro: false, waitingSlot: null },
  } satisfies APITypes.Travel;
}

import type { APITypes } from '@zenta/core';
import {
  isPlus,
  legsOf,
  runningLegs,
  type Booking,
  type Cart,
  type Leg,
} from '../bookings/booking';
import { journeyIn } from '../bookings/journeys';
import { itemRefOf } from '../bookings/travelRecord';
import {
  day,
  direction,
  echoed,
  integer,
  listBetween,
  optional,
  record,
  text,
} from '../frame/input';
import type { Call, Words } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { chance } from '../railway/chance';
import { MAX_PASSENGERS, pairFields } from '../railway/input';
import { noteIncident, traitsOf } from '../railway/traits';
import { CARRIAGES, findSeat, keyOfSeat, PLAN, type Carriage, type SeatType } from './carriages';
import { freeSeats, occupancyOf } from './occupancy';
import { reversedSeatPictures, seatPictures } from './seatPictures';
import { hasSeatMap, SEAT_TYPES, seatChoice } from './seatTypes';

const TYPES: SeatType[] = ['FR_STANDARD', 'FR_PLUG', 'FR_SOLO'];

const MAIN_TYPES: Record<Carriage['layout'], SeatType> = {
  standard: 'FR_STANDARD',
  plug: 'FR_PLUG',
  solo: 'FR_SOLO',
  bar: 'FR_STANDARD',
};

/** Short enough for a carriage's tile. */
const LABELS: Record<Carriage['layout'], Words> = {
  standard: ['Duo', 'Duo'],
  plug: ['Prise', 'Plug'],
  solo: ['Solo', 'Solo'],
  bar: ['', ''],
};

function legAskedFor(call: Call, cart: Cart, legs: Leg[], date: APITypes.Day) {
  const { serviceName, origin, destination } = call.body({ ...pairFields, serviceName: text });
  const leg =
    legs.find(
      ({ ride }) =>
        ride.number === serviceName &&
        ride.day === date &&
        ride.from === origin &&
        ride.to === destination,
    ) ?? refuse(404, 'The booking has no such train');
  return hasSeatMap(call, leg, cart.passengers) ? leg : refuse(409, 'This train has no seat map');
}

/** Without the seats that the passengers hold now: the app knows those. */
function seatsOnOffer(call: Call, booking: Booking, { ride, places }: Leg) {
  if (traitsOf(call, ride).seatMap === 'allTaken') return [];
  const held = places.map(keyOfSeat);
  const free = freeSeats(call, ride, occupancyOf(call, booking));
  return free.filter(seat => !held.includes(keyOfSeat(seat)));
}

/** From the second request on, another traveller has taken a seat each time. */
function letOthersChoose(call: Call, booking: Booking, leg: Leg) {
  const { takenMeanwhile: before } = traitsOf(call, leg.ride);
  const taken = seatsOnOffer(call, booking, leg).slice(0, 1).map(keyOfSeat);
  noteIncident(call, leg.ride, { takenMeanwhile: before ? [...before, ...taken] : [] });
}

function carriageRecord(
  call: Call,
  { number, layout, floors }: Carriage,
  leg: Leg,
  free: Set<string>,
) {
  const nameOf = (type: SeatType) => call.t(...SEAT_TYPES[type].name);
  const productOf = (type: SeatType) => seatChoice(type, isPlus(leg)).productCode;
  const seatTypeCode = MAIN_TYPES[layout];
  const isBar = layout === 'bar';

  return {
    carriageName: isBar ? 'bar' : String(number),
    carriageNumber: number,
    carriageType: {
      label: call.t(...LABELS[layout]),
      productCode: productOf(seatTypeCode),
      seatTypeCode,
      equipmentType: null,
    },
    floors: floors.map(({ name, seats }) => ({
      floorName: name,
      template: seatPictures.addressOf(call, isBar ? 'bar' : 'floor'),
      seatWidth: PLAN.seat,
      seatHeight: PLAN.seat,
      floorplanDimensions: { width: PLAN.width, height: PLAN.height },
      seats: seats.map(seat => ({
        seatNumber: seat.number,
        xPos: seat.x,
        yPos: seat.y,
        available: free.has(keyOfSeat(seat)),
        reversed: seat.isReversed,
        productCode: productOf(seat.type),
        inventoryClass: 'A',
        seatType: {
          code: seat.type,
          name: nameOf(seat.type),
          icon: (seat.isReversed ? reversedSeatPictures : seatPictures).addressOf(
            call,
            free.has(keyOfSeat(seat)) ? seat.type : 'taken',
          ),
        },
      })),
    })),
  };
}

export function seatMapOf(call: Call, booking: Booking, cart: Cart): APITypes.SeatMapResponse {
  const { date } = call.body({ date: day, passengers: optional(echoed) });
  const leg = legAskedFor(call, cart, legsOf(cart), date);
  const { ride, places } = leg;
  const { seatMap } = traitsOf(call, ride);
  if (seatMap === 'filling') letOthersChoose(call, booking, leg);

  const free = seatsOnOffer(call, booking, leg);
  const keys = new Set(free.map(keyOfSeat));
  const legends = TYPES.map(seatTypeCode => {
    const { price, productCode } = seatChoice(seatTypeCode, isPlus(leg));
    return { seatTypeCode, price, tariffCode: `${productCode}_${price}` };
  });

  return {
    direction: { direction: chance(call.settings.seed, ride.number) < 0.5 ? 'normal' : 'reversed' },
    firstAvailableCarriageNumber: free[0]?.carriage ?? null,
    hasEnoughSeats: seatMap !== 'short',
    carriages: CARRIAGES[ride.speed].map(carriage => carriageRecord(call, carriage, leg, keys)),
    seatPassengers: places.map(({ passengerId }) => ({ passengerId, legends })),
  };
}

const choices = listBetween(
  1,
  MAX_PASSENGERS,
  record({
    id: text,
    itemRef: optional(text),
    seat: record({ number: text, carriage: integer() }),
  }),
);

export function chooseSeats(call: Call, booking: Booking, cart: Cart) {
  const { serviceDate, passengers, ...asked } = call.body({
    direction,
    serviceDate: day,
    passengers: choices,
  });
  const leg = legAskedFor(call, cart, runningLegs(journeyIn(cart, asked.direction)), serviceDate);
  const allowed = [...seatsOnOffer(call, booking, leg), ...leg.places].map(keyOfSeat);
  const refuseTaken = () => refuse(409, 'A seat is taken');

  for (const { id, itemRef, seat } of passengers) {
    const place = leg.places.find(({ passengerId }) => passengerId === id);
    if (!place || (itemRef && itemRef !== itemRefOf(leg, id)))
      return refuse(400, 'The train has no such passenger');

    const { type } = findSeat(leg.ride.speed, seat) ?? refuse(400, 'The train has no such seat');
    if (!allowed.includes(keyOfSeat(seat))) refuseTaken();
    const isKept = place.choice && keyOfSeat(place) === keyOfSeat(seat);
    if (!isKept) Object.assign(place, seat, { choice: seatChoice(type, isPlus(leg)) });
  }
  if (new Set(leg.places.map(keyOfSeat)).size < leg.places.length) refuseTaken();
}

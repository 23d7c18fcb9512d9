import type {
  FloorName,
  Orientation,
  SeatMapCarriage,
  SeatMapData,
  SeatMapFloor,
  SeatMapSeat,
  SeatTypeLegend,
} from './seatMapData';

type RawSeat = Pick<SeatMapSeat, 'seatNumber' | 'xPos' | 'yPos'> & Partial<SeatMapSeat>;
type RawFloor = Omit<SeatMapFloor, 'seats' | 'isFull' | 'floorplanDimensions'> & {
  seats?: RawSeat[] | null;
  floorplanDimensions?: SeatMapFloor['floorplanDimensions'] | null;
};
type RawCarriage = Omit<SeatMapCarriage, 'floors' | 'isFull' | 'carriageName'> & {
  floors: RawFloor[];
  carriageName?: string | null;
};

export type SeatMapResponse = Omit<
  SeatMapData,
  'carriages' | 'seatTypesByPassenger' | 'trainIsFull'
> & {
  carriages: RawCarriage[];
  seatPassengers?: { passengerId: string; legends?: SeatTypeLegend[] }[];
};

const keyedBy = <Item>(items: Item[], keyOf: (item: Item) => string | number) =>
  Object.fromEntries(items.map(item => [keyOf(item), item]));

/** Throws when the response cannot be drawn. A number may come as a text. */
export function normalizeSeatMap(
  response: SeatMapResponse,
  isOneFloorCarriage = false,
): SeatMapData {
  const { carriages: rawCarriages, seatPassengers, ...rest } = response;
  const first = rest.firstAvailableCarriageNumber;
  if (!rawCarriages?.length) throw new Error('the seat map has no carriage');

  const carriages = rawCarriages.map(carriage =>
    carriageOf(carriage, isOneFloorCarriage, rest.direction?.direction),
  );
  const legends = (seatPassengers ?? []).map(({ passengerId, legends }) => [
    passengerId,
    keyedBy(
      (legends ?? []).map(legend => ({ ...legend, price: priceOf(legend) })),
      legend => legend.seatTypeCode,
    ),
  ]);

  return {
    ...rest,
    firstAvailableCarriageNumber: first ? Number(first) : undefined,
    carriages: keyedBy(carriages, carriage => carriage.carriageNumber),
    seatTypesByPassenger: Object.fromEntries(legends),
    trainIsFull: carriages.every(carriage => carriage.isFull),
  };
}

function priceOf({ price }: SeatTypeLegend) {
  const amount = Number.parseFloat(`${price}`);
  return Number.isNaN(amount) ? undefined : amount;
}

function carriageOf(
  carriage: RawCarriage,
  hasOneFloor: boolean,
  direction?: Orientation,
): SeatMapCarriage {
  const { carriageType, floors } = carriage;
  const carriageNumber = Number(carriage.carriageNumber);

  const floorNamed = (name: FloorName, advice = '') => {
    const floor = floors.find(({ floorName }) => floorName === name);
    if (!floor)
      throw new Error(
        `${name} floor data is missing from carriage number ${carriageNumber}${advice}`,
      );
    return floorOf(floor, carriageNumber, direction);
  };
  const down = floorNamed('down');
  const up = hasOneFloor
    ? undefined
    : floorNamed(
        'up',
        '. Make sure your data contains up floor carriage or set isOneFloorCarriage to true',
      );

  return {
    ...carriage,
    carriageNumber,
    carriageName: carriage.carriageName ?? `${carriageNumber}`,
    carriageType: { ...carriageType, equipmentType: carriageType?.equipmentType ?? null },
    floors: up ? { down, up } : { down },
    isFull: down.isFull && (up?.isFull ?? true),
  };
}

function floorOf(floor: RawFloor, carriageNumber: number, direction?: Orientation): SeatMapFloor {
  const typed = (floor.seats ?? []).flatMap(({ seatType, ...seat }): SeatMapSeat | [] =>
    seatType
      ? {
          ...seat,
          seatType,
          carriageNumber,
          floor: floor.floorName,
          available: seat.available === true,
          reversed: !!seat.reversed,
          travelOrientation: orientationOf(direction, !!seat.reversed),
        }
      : [],
  );
  const seats: SeatMapFloor['seats'] = keyedBy(typed, seat => seat.seatNumber);
  return {
    ...floor,
    floorplanDimensions: floor.floorplanDimensions ?? spaceOf(typed, floor),
    seats,
    isFull: !Object.values(seats).some(seat => seat.available),
  };
}

/** The smallest plan that holds all the seats. */
const spaceOf = (seats: SeatMapSeat[], { seatWidth, seatHeight }: RawFloor) => ({
  width: Math.max(0, ...seats.map(({ xPos }) => xPos + seatWidth)),
  height: Math.max(0, ...seats.map(({ yPos }) => yPos + seatHeight)),
});

function orientationOf(trainDirection: Orientation | undefined, isSeatReversed: boolean) {
  if (trainDirection !== 'normal' && trainDirection !== 'reversed') return undefined;
  return (trainDirection === 'reversed') === isSeatReversed ? 'normal' : 'reversed';
}

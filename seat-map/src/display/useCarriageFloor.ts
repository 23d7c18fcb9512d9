import { type FloorName, isSameSeat, type SeatMapSeat, XL_PRODUCT } from '../data/seatMapData';
import { warn } from '../debug';
import { type SeatMapContext, useSeatMap } from '../root/context';

export type SeatView = ReturnType<typeof seatViewOf>;

/** The inventory class to which a passenger with such a disability is bound. */
const REQUIRED_CLASS: Partial<Record<string, string>> = { WH: 'WH', DCH: 'WH', ACC: 'AC' };

/** A floor of the selected carriage, with its seats in reading order. */
function carriageFloorOf(context: SeatMapContext, floorName = context.selection.floor) {
  const { data, selection, parameters } = context;
  if (selection.carriage === undefined) return void warn('No carriage selected');
  const carriage = data.carriages[selection.carriage];
  if (!carriage) return void warn('Empty carriage data');
  const floor = carriage.floors[floorName];
  if (!floor)
    return parameters.isOneFloorCarriage ? undefined : void warn(`Empty ${floorName} floor data`);

  const { carriageNumber } = carriage;
  return {
    ...floor,
    carriageNumber,
    carriageIsHead: carriageNumber === 1,
    carriageIsTail: carriageNumber === Object.keys(data.carriages).length,
    seats: Object.values(floor.seats)
      .sort((one, other) => one.yPos - other.yPos || one.xPos - other.xPos)
      .map(seat => seatViewOf(context, seat, floor.seatWidth)),
  };
}

function seatViewOf(context: SeatMapContext, seat: SeatMapSeat, size: number) {
  const { passenger, seats, seatsFilter } = context.selection;
  const { colors } = context.config.theme;
  const allocated = Object.values(seats).some(chosen => isSameSeat(chosen, seat));
  const selected = passenger !== undefined && isSameSeat(seats[passenger], seat);
  const isHeld = context.passengersWithSeat.some(({ seat: held }) => isSameSeat(held, seat));
  // The passengers may swap the seats that they hold.
  const canChoose = seat.available && (!allocated || (isHeld && !selected));
  const disability = context.passengersWithSeat.find(({ id }) => id === passenger)?.disabilityType;
  const requiredClass = REQUIRED_CLASS[disability ?? ''];

  return {
    ...seat,
    size,
    disabled: !seat.available,
    allocated,
    selected,
    filtered: seatsFilter !== null && seat.seatType.code !== seatsFilter,
    onSelection:
      canChoose && passenger !== undefined ? () => context.actions.allocateSeat(seat) : undefined,
    color: colors[seat.seatType.code] ?? colors.primary,
    isXL: seat.productCode === XL_PRODUCT,
    cannotBeSelected: !!requiredClass && seat.inventoryClass !== requiredClass,
  };
}

export const useCarriageFloor = (floor?: FloorName) => carriageFloorOf(useSeatMap(), floor);

import { XL_PRODUCT } from '../data/seatMapData';
import { type SeatMapContext, useSeatMap } from '../root/context';

export type CarriageView = ReturnType<typeof carriageNavOf>[number];

// A two-floor train may be two coupled sets: the first ends at 8, the second starts at 9 or 11.
const FIRST_SET_TAIL = 8;
const SECOND_SET_HEADS = [9, 11];

function carriageNavOf({ data, selection, parameters, actions, config }: SeatMapContext) {
  const hasTwoFloors = !parameters.isOneFloorCarriage;

  return Object.values(data.carriages).map((carriage, index, all) => {
    const { carriageNumber: id, carriageName: name, carriageType, floors } = carriage;
    return {
      id,
      name,
      label: carriageType.label,
      color: config.theme.colors[carriageType.seatTypeCode],
      selected: id === selection.carriage,
      onSelection: () => actions.selectCarriage(id),
      isFull: carriage.isFull && name.toLowerCase() !== 'bar',
      isHighlighted: carriageType.productCode === XL_PRODUCT,
      isTrainSetHead: id === 1 || (hasTwoFloors && SECOND_SET_HEADS.includes(id)),
      isTrainSetTail: index === all.length - 1 || (hasTwoFloors && id === FIRST_SET_TAIL),
      seatsInventory: {
        carriage: carriage.seatsInventory,
        floors: { down: floors.down.seatsInventory, up: floors.up?.seatsInventory },
      },
      filteredSeatsCount: selection.carriagesFilteredSeatsCount[id],
    };
  });
}

export const useCarriageNav = () => carriageNavOf(useSeatMap());

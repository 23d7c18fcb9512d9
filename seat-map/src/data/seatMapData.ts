import type { SeatAddress } from './parameters';

export type FloorName = 'down' | 'up';
export type Orientation = 'normal' | 'reversed';

export type SeatTypeLegend = { seatTypeCode: string; price?: number; tariffCode: string };

export type SeatMapSeat = SeatAddress & {
  floor: FloorName;
  /** The top-left corner, in the units of the floor plan. */
  xPos: number;
  yPos: number;
  available: boolean;
  seatType: { code: string; name: string; icon: string };
  reversed: boolean;
  travelOrientation?: Orientation;
  productCode?: string;
  inventoryClass?: string;
  occupyingBookings?: unknown;
};

export type SeatMapFloor = {
  floorName: FloorName;
  /** The address of the floor plan's picture. */
  template: string;
  seatWidth: number;
  seatHeight: number;
  floorplanDimensions: { width: number; height: number };
  /** By seat number. */
  seats: Record<string, SeatMapSeat>;
  seatsInventory?: unknown;
  isFull: boolean;
};

export type SeatMapCarriage = {
  carriageName: string;
  carriageNumber: number;
  carriageType: {
    label: string;
    productCode: string;
    seatTypeCode: string;
    equipmentType: string | null;
  };
  floors: { down: SeatMapFloor; up?: SeatMapFloor };
  seatsInventory?: unknown;
  isFull: boolean;
};

export type SeatMapData = {
  direction?: { direction: Orientation };
  firstAvailableCarriageNumber?: number | null;
  hasEnoughSeats?: boolean;
  /** By carriage number. An object lists such keys in ascending order. */
  carriages: Record<string, SeatMapCarriage>;
  /** By passenger id, then by seat type code. */
  seatTypesByPassenger: Record<string, Record<string, SeatTypeLegend>>;
  trainIsFull: boolean;
};

export const XL_PRODUCT = 'ADD_SMXLO_GLOB';

export const isSameSeat = (one?: SeatAddress, other?: SeatAddress) =>
  !!one &&
  !!other &&
  one.carriageNumber === other.carriageNumber &&
  one.seatNumber === other.seatNumber;

export function findSeat({ carriages }: SeatMapData, address?: SeatAddress) {
  if (!address) return undefined;
  const floors = carriages[address.carriageNumber]?.floors;
  return floors?.down.seats[address.seatNumber] ?? floors?.up?.seats[address.seatNumber];
}

export const legendOf = (data: SeatMapData, passengerId: string, seat: SeatMapSeat) =>
  data.seatTypesByPassenger[passengerId]?.[seat.seatType.code];

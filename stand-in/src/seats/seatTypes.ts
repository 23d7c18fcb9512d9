import type { APITypes } from '@zenta/core';
import type { Words } from '../frame/operation';
import type { World } from '../frame/world';
import { includesDisability, type Traveller } from '../railway/fares';
import { traitsOf } from '../railway/traits';
import type { Ride } from '../railway/trips';
import type { SeatType } from './carriages';

export const SEAT_TYPES: Record<SeatType, { name: Words; price: number; productCode: string }> = {
  FR_STANDARD: {
    name: ['Place standard', 'Standard seat'],
    price: 3,
    productCode: 'ADD_SEATDUO_GLOB',
  },
  FR_PLUG: {
    name: ['Place avec prise', 'Seat with a socket'],
    price: 5,
    productCode: 'ADD_SEATDUOPP_GLOB',
  },
  FR_SOLO: { name: ['Place solo', 'Solo seat'], price: 7, productCode: 'ADD_SEATSOLO_GLOB' },
};

/** A seat that the traveller has chosen, and paid for. */
export interface SeatChoice {
  type: SeatType;
  price: number;
  productCode: string;
}

export function seatChoice(type: SeatType, isPlus: boolean): SeatChoice {
  const { price, productCode } = SEAT_TYPES[type];
  return isPlus
    ? { type, price: 0, productCode: 'ADD_SEATPLUS_GLOB' }
    : { type, price, productCode };
}

export const hasSeatMap = (
  world: World,
  { ride, family }: { ride: Ride; family: APITypes.Family },
  travellers: Traveller[],
) =>
  ['NEXT', 'PLUS', 'KELM'].includes(family) &&
  traitsOf(world, ride).seatMap !== 'none' &&
  !includesDisability(travellers, 'WH');

import type { Assets } from '@zenta/core';
import type { Corner } from './paths';

// The network says what is served. This plan says where it is drawn: as on a metro map, lines run
// at multiples of 45°, and cities are moved apart until their names and prices have room.

export type StationKey = keyof typeof Assets.network.codes;

export type Place = {
  at: Corner;
  /** The middle of the label's edge that has no price tag. */
  label: Corner;
  /** The radius of the marker, where several lines pass side by side. */
  radius?: number;
  isBig?: boolean;
  isTagLeft?: boolean;
};

export const places: Partial<Record<StationKey, Place>> = {
  lille: { at: [472, 62], label: [483, 62], isBig: true },
  rennes: { at: [242, 165], label: [200, 142] },
  paris: { at: [472, 170], label: [458, 138], radius: 18, isBig: true, isTagLeft: true },
  strasbourg: { at: [632, 170], label: [676, 147], isTagLeft: true },
  melun: { at: [514, 212], label: [526, 205] },
  orleans: { at: [412, 230], label: [400, 223], isTagLeft: true },
  dijon: { at: [552, 262], label: [563, 262] },
  nantes: { at: [242, 305], label: [200, 330], radius: 9, isBig: true },
  tours: { at: [337, 305], label: [347, 313] },
  lyon: { at: [542, 385], label: [561, 385], radius: 16, isBig: true },
  bordeaux: { at: [297, 415], label: [308, 420], isBig: true },
  avignon: { at: [542, 445], label: [553, 439] },
  nimes: { at: [484, 472], label: [470, 462], radius: 11, isTagLeft: true },
  marseille: { at: [587, 490], label: [530, 514], isBig: true },
  montpellier: { at: [434, 522], label: [442, 546], radius: 11 },
  toulouse: { at: [332, 522], label: [258, 547], radius: 9, isBig: true },
  perpignan: { at: [417, 598], label: [428, 598] },
  barcelona: { at: [417, 665], label: [430, 667], radius: 9, isBig: true },
  zaragoza: { at: [297, 710], label: [236, 687] },
  tarragona: { at: [372, 710], label: [381, 721] },
  madrid: { at: [232, 775], label: [243, 781], isBig: true },
};

/** `bends`: the corners on the way to a stop. Those under a marker set lines side by side. */
type Track = { color: string; bends?: Partial<Record<StationKey, Corner[]>> };

// oxfmt-ignore
export const tracks: Partial<Record<number, Track>> = {
  61: { color: '#E60075', bends: { lyon: [[482, 176], [482, 280], [542, 340]] } },
  62: {
    color: '#7A4FC4',
    bends: {
      lyon: [[472, 284], [532, 344], [532, 385]],
      nimes: [[532, 385], [532, 431], [488, 475]],
      montpellier: [[488, 475], [438, 525]],
      perpignan: [[438, 525], [417, 546]],
    },
  },
  63: { color: '#F0782B' },
  64: { color: '#0096CA' },
  65: { color: '#1B4F9C', bends: { rennes: [[466, 165]] } },
  66: { color: '#F28BB8', bends: { nantes: [[466, 175], [282, 175], [242, 215]] } },
  67: {
    color: '#E5B142',
    bends: { bordeaux: [[462, 176], [462, 325], [427, 360], [352, 360]], toulouse: [[297, 487]] },
  },
  71: { color: '#6FB557', bends: { dijon: [[552, 250]], lyon: [[552, 380]] } },
  72: { color: '#1FA898' },
  73: { color: '#A5C63B', bends: { montpellier: [[481, 468], [431, 518]], toulouse: [[427, 522]] } },
};

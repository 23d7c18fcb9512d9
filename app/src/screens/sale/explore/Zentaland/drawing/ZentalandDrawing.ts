import { Assets, type AssetsTypes } from '@zenta/core';
import { codeOnMap, lineIdOf, regularLines } from '#app/components/search/zentalandSearch';
import { decorations, land } from './landscape';
import { circle, type Corner, roundedLine } from './paths';
import { places, type StationKey, tracks } from './plan';

export const ZENTALAND_MAP_WIDTH = 914;
export const ZENTALAND_MAP_HEIGHT = 838;
export const ZENTALAND_MAP_MARGIN = 50;

/** Holds every station with its label and price. The rest of the drawing is landscape. */
export const NETWORK_AREA = { x: 187, y: 30, width: 500, height: 790 };

export type Marker = { id: string; at: Corner; radius: number; d: string };
/** Its id encodes where the price tag goes. */
export type Label = { id: string; text: string; at: Corner };
export type StationElement = { id: string; children: (Marker | Label)[] };

const LINE_WIDTH = 6;
const BEND_RADIUS = 16;
const MARKER_RADIUS = 7;

const { codes, stations } = Assets.network;

const isStationKey = (key: string): key is StationKey => key in codes;

function planOf(code: string) {
  const key = Object.keys(places)
    .filter(isStationKey)
    .find(each => codes[each] === code);
  const place = key && places[key];
  if (!place) throw new Error(`the plan of the map lacks station ${code}`);
  return { key, ...place };
}

function drawLine(line: Assets.NetworkLine) {
  const track = tracks[line.number];
  if (!track) throw new Error(`the plan of the map lacks line ${line.number}`);

  const corners = line.stops.flatMap(stop => {
    const { key, at } = planOf(codeOnMap(stop));
    return [...(track.bends?.[key] ?? []), at];
  });
  const d = roundedLine(corners, BEND_RADIUS);
  const path: AssetsTypes.Shape = { d, stroke: track.color, strokeWidth: LINE_WIDTH };
  return { id: lineIdOf(line), corners, children: [path] };
}

function drawStation({ code, city }: Assets.NetworkStation): StationElement {
  const { at, label, radius = MARKER_RADIUS, isBig, isTagLeft } = planOf(code);
  const placement = [isBig && 'big', 'center', isTagLeft && 'left'].filter(Boolean).join('-');

  return {
    id: `station-${code}`,
    children: [
      { id: `marker-${code}`, at, radius, d: circle(at, radius) },
      { id: `name-${code}-${placement}`, text: city, at: label },
    ],
  };
}

/** From north to south, which is the order for keyboard and screen reader. */
const cities = stations.filter(({ parent }) => !parent).sort((a, b) => b.latitude - a.latitude);

/** The whole network, as a tree of shapes. The map draws the part that has prices. */
export const ZentalandDrawing = () =>
  ({
    children: [
      { id: 'map', children: land },
      { id: 'lines', children: regularLines.map(drawLine) },
      { id: 'decorations', children: decorations },
      { id: 'stations', children: cities.map(drawStation) },
    ],
  }) as const;

import type { StationRecord } from '#core/api/records';
import { NEARBY_STATIONS_MINIMUM_DISTANCE } from '#core/constants/stations';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface NearbyStation {
  station: StationRecord;
  /** In whole kilometres. */
  distance: number;
}

type MaybePosition = Partial<Position> | null | undefined;

const EARTH_RADIUS_M = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;

/** A latitude or longitude of 0 means that the position is unknown. */
const isUsable = (position: MaybePosition): position is Position =>
  !!position?.latitude && !!position.longitude;

function metresBetween(a: MaybePosition, b: MaybePosition) {
  if (!isUsable(a) || !isUsable(b)) return undefined;

  const narrowing = Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude));
  const arc = haversine(b.latitude - a.latitude) + narrowing * haversine(b.longitude - a.longitude);
  return Math.round(2 * EARTH_RADIUS_M * Math.asin(Math.min(1, Math.sqrt(arc))));
}

export const isWithinMinimumDistance = (a: MaybePosition, b: MaybePosition) =>
  (metresBetween(a, b) ?? Infinity) <= NEARBY_STATIONS_MINIMUM_DISTANCE;

/** In whole kilometres. */
export const getDistanceBetweenPositions = (a: MaybePosition, b: MaybePosition) =>
  Math.round((metresBetween(a, b) ?? 0) / 1000);

export const getNearbyStations = (
  stations: StationRecord[],
  position: MaybePosition,
): NearbyStation[] =>
  stations
    .filter(
      station => !station.isAgglomeration && isWithinMinimumDistance(station.geoData, position),
    )
    .map(station => ({ station, distance: getDistanceBetweenPositions(station.geoData, position) }))
    .sort((a, b) => a.distance - b.distance);

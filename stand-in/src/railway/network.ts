import { Assets } from '@zenta/core';

type Line = Assets.NetworkLine;

/** A part of a line, from one of its stops to another, in either direction. */
export type Stretch = { line: Line; from: string; to: string };

/** One stretch, or two with a change between them. */
export type Route = [Stretch] | [Stretch, Stretch];

export const { codes, stations, lines } = Assets.network;

const stationsByCode = new Map(stations.map(station => [station.code, station]));
const changeCities = [codes.paris, codes.lyon, codes.nimes, codes.montpellier, codes.barcelona];

export const isStation = (code: string) => stationsByCode.has(code);

export function stationOf(code: string) {
  const station = stationsByCode.get(code);
  if (!station) throw new Error(`No station has the code ${code}`);
  return station;
}

/** The code of the agglomeration, or the station's own where it has none. */
export const cityOf = (code: string) => stationOf(code).parent ?? code;

/** Whether a train's stop is the place that was asked for, or a member of it. */
export const serves = (stop: string, place: string) => stop === place || cityOf(stop) === place;

function stopsOf({ line: { stops }, from, to }: Stretch) {
  const [start, end] = [stops.indexOf(from), stops.indexOf(to)];
  return start < end ? stops.slice(start, end + 1) : stops.slice(end, start + 1).reverse();
}

function stretchesBetween(origin: string, destination: string): Stretch[] {
  return lines.flatMap(line => {
    const from = line.stops.find(stop => serves(stop, origin));
    const to = line.stops.find(stop => serves(stop, destination));
    return from && to && from !== to ? [{ line, from, to }] : [];
  });
}

function routesWithChange(origin: string, destination: string): Route[] {
  const avoiding = (place: string) => (stretch: Stretch) =>
    !!stretch.line.trainsPerDay && !stopsOf(stretch).some(stop => serves(stop, cityOf(place)));

  return changeCities.flatMap(city => {
    const firsts = stretchesBetween(origin, city).filter(avoiding(destination));
    const seconds = stretchesBetween(city, destination).filter(avoiding(origin));
    return firsts.flatMap(first =>
      seconds.filter(({ line }) => line !== first.line).map((second): Route => [first, second]),
    );
  });
}

function findRoutes(origin: string, destination: string): Route[] {
  const isWithoutWayBack = origin === codes.lille && destination === codes.strasbourg;
  if (isWithoutWayBack || cityOf(origin) === cityOf(destination)) return [];

  const direct = stretchesBetween(origin, destination).map((stretch): Route => [stretch]);
  return direct.length > 0 ? direct : routesWithChange(origin, destination);
}

const knownRoutes = new Map<string, Route[]>();

/** The direct ways between two stations or agglomerations, or else those with a change. */
export function routesBetween(origin: string, destination: string) {
  const pair = `${origin}-${destination}`;
  const routes = knownRoutes.get(pair) ?? findRoutes(origin, destination);
  knownRoutes.set(pair, routes);
  return routes;
}

export const connectedTo = (origin: string) =>
  stations.map(({ code }) => code).filter(code => routesBetween(origin, code).length > 0);

/** As the crow flies, and close enough at these latitudes. */
export function kilometresBetween(one: string, other: string) {
  const [from, to] = [stationOf(one), stationOf(other)];
  return Math.hypot((from.latitude - to.latitude) * 111, (from.longitude - to.longitude) * 78);
}

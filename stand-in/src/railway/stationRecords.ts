/*
 * Describes the stations for display and search, with the places each one connects to and the
 * large cities among them.
 */
import type { APITypes } from '@zenta/core';
import type { Language } from '../frame/operation';
import { codes, connectedTo, stations } from './network';

/**
 * The order counts: a station keeps the first four of these that it connects to, so Madrid drops
 * out where all five are connected.
 */
const topCities = [codes.paris, codes.lyon, codes.marseille, codes.barcelona, codes.madrid];

/** The list of stations, in the order of display. */
export const stationRecords = (language: Language): APITypes.StationRecord[] =>
  stations.map(({ code, name, city, parent, isAgglomeration = false, latitude, longitude }) => {
    const connectedStations = connectedTo(code);
    const allStations = { fr: 'toutes gares', en: 'all stations' }[language];

    return {
      UICStationCode: code,
      name: isAgglomeration ? `${name} (${allStations})` : name,
      synonyms: [city],
      parent: parent ?? null,
      isAgglomeration,
      connectedStations,
      topOrigin: topCities.includes(code),
      topDestination: topCities.filter(top => connectedStations.includes(top)).slice(0, 4),
      geoData: { latitude, longitude },
    };
  });

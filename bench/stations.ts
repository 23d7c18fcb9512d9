import type { APITypes } from '@zenta/core';

const BEGINNINGS = ['Saint-É', 'Château', 'Mont', 'Ville', 'La Ro', 'Beau', 'Pont-', 'Aix-'];
const MIDDLES = ['tienne', 'ri', 'fran', 'chel', 'lu', 'gnè', 'var', 'do', 'mè', 'qui', 'san'];
const ENDS = ['court', 'les-Bains', 'ac', 'y', 'sur-Loire', 'elle', 'ignan'];
const QUARTERS = ['Centre', 'Nord', 'Aéroport'];

const codeOf = (index: number) => `${87_000_000 + index}`;
const pick = (words: string[], index: number) => words[index % words.length];

/** Of every twenty, the first is an agglomeration and the next three are its stations. */
export const stations = Array.from({ length: 3000 }, (_, index): APITypes.StationRecord => {
  const place = index % 20;
  const quarter = QUARTERS[place - 1];
  const town = quarter ? index - place : index;
  const name = `${pick(BEGINNINGS, town)}${pick(MIDDLES, town)}${pick(ENDS, town)}`;
  return {
    UICStationCode: codeOf(index),
    name: quarter ? `${name} ${quarter}` : name,
    synonyms: [],
    parent: quarter ? codeOf(town) : null,
    isAgglomeration: place === 0,
    connectedStations: [],
    topOrigin: false,
    topDestination: [],
    geoData: null,
  };
});

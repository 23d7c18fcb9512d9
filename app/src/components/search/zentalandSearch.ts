import { Assets, type SaleTypes, Store } from '@zenta/core';

const { stations, lines } = Assets.network;

/** The map and its prices name a station by its agglomeration, where it has one. */
export const codeOnMap = (stop: string) =>
  stations.find(({ code }) => code === stop)?.parent ?? stop;

export const regularLines = lines.filter(line => line.trainsPerDay);

export const lineIdOf = ({ speed, stops }: Assets.NetworkLine) =>
  ['line', speed === 'classic' ? 'tc' : 'gv', ...stops.map(codeOnMap)].join('-');

/** The lines of the map's drawing. Kept here, so that the home tab need not load the drawing. */
export const ZENTALAND_LINES_IDS = regularLines.map(lineIdOf);

/** The request for the prices to every destination. It carries no e-mail. */
export const fetchZentalandFor = (search: SaleTypes.JourneySearchParams) =>
  Store.Sale.actions.fetchZentaland(
    {
      origin: search.origin,
      outboundDate: search.outboundDate,
      inboundDate: search.inboundDate || null,
      passengers: search.passengers,
      nbAnimal: search.nbAnimal ?? 0,
      nbBabies: search.nbBabies ?? 0,
    },
    ZENTALAND_LINES_IDS,
  );

import { Assets, type SaleTypes, Store } from '@zenta/core';

const { stations, lines } = Assets.network;

/** The map and its prices name a station by its agglomeration, where it has one. */
const codeOnMap = (stop: string) => stations.find(({ code }) => code === stop)?.parent ?? stop;

/** The regular lines, as the map's drawing names them. Kept apart from it, for the start bundle. */
export const ZENTALAND_LINES_IDS = lines
  .filter(line => line.trainsPerDay)
  .map(({ speed, stops }) =>
    ['line', speed === 'classic' ? 'tc' : 'gv', ...stops.map(codeOnMap)].join('-'),
  );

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

import { network } from '#core/assets/network';

const cityOf = (code: string) =>
  network.stations.find(station => station.code === code)?.parent ?? code;

/** The network as a drawing names its lines. `rename` makes another region of the same shape. */
export const linesIdsOfNetwork = (rename = (code: string) => code) =>
  network.lines.map(({ speed, stops }) =>
    ['line', speed === 'high' ? 'gv' : 'tc', ...stops.map(cityOf).map(rename)].join('-'),
  );

const { lille, madrid, rennes, marseille, nantes, strasbourg } = network.codes;
const BORDERS = new Map([
  [lille, madrid],
  [rennes, marseille],
  [nantes, strasbourg],
]);

/** Several copies of the network. Each region shares three stations with the previous one. */
export const linesIdsOfRegions = (count: number) =>
  Array.from({ length: count }, (_, region) =>
    linesIdsOfNetwork(code => {
      const shared = region > 0 && BORDERS.get(code);
      return shared ? `${region - 1}x${shared}` : `${region}x${code}`;
    }),
  ).flat();

import { Store } from '@zenta/core';
import { inTurn, type Case } from '../measure';
import { stations } from '../stations';

const keyPress = async (typed: string) => ({
  name: `filtering 3,000 stations for "${typed}"`,
  against: 'one pass over their names',
  aim: 4,
  ...(await inTurn(
    {
      ours: () => Store.Stations.utils.searchStations(stations, typed),
      plain: () => stations.filter(({ name }) => name.includes(typed)),
    },
    501,
  )),
});

// A letter that most names hold, a town, and stations whose agglomerations must be fetched.
const measure: Case = async () => [
  await keyPress('e'),
  await keyPress('Saint-Étienne'),
  await keyPress('Aéroport'),
];

export default measure;

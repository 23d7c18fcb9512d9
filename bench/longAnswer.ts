import { traveller } from '../stand-in/src/testing/traveller';

/** No day has so many trains: the stand-in is asked for one day after the other. */
export async function longAnswer(trains: number) {
  const { search } = traveller();
  const answer = await search('parisSud', 'marseille', 1);
  for (let day = 2; answer.outbound.length < trains; day++)
    answer.outbound.push(...(await search('parisSud', 'marseille', day)).outbound);
  return { ...answer, outbound: answer.outbound.slice(0, trains) };
}

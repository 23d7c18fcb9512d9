import { traveller } from '../stand-in/src/testing/traveller';

/** No day has so many trains: the stand-in is asked for one day after the other. */
export async function longResponse(trains: number) {
  const { search } = traveller();
  const response = await search('parisSud', 'marseille', 1);
  for (let day = 2; response.outbound.length < trains; day++)
    response.outbound.push(...(await search('parisSud', 'marseille', day)).outbound);
  return { ...response, outbound: response.outbound.slice(0, trains) };
}

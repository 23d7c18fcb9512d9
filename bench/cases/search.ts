import { API, type APITypes } from '@zenta/core';
import assert from 'node:assert/strict';
import { APIConfig } from '../../app/src/navigation/store/APIConfig';
import { toWire } from '../../core/src/api/keys';
import { lyon, paris } from '../../core/src/booking/testing/records';
import { inDays, traveller } from '../../stand-in/src/testing/traveller';
import { type Case, inTurn } from '../measure';

const TRAINS = 200;

/** No day has so many trains: the stand-in is asked for one day after the other. */
async function longAnswer() {
  const { search } = traveller();
  const answer = await search('parisSud', 'marseille', 1);
  for (let day = 2; answer.outbound.length < TRAINS; day++)
    answer.outbound.push(...(await search('parisSud', 'marseille', day)).outbound);
  return { ...answer, outbound: answer.outbound.slice(0, TRAINS) };
}

export default (async () => {
  const sent = await longAnswer();
  const text = JSON.stringify(toWire(sent));
  const bytes = new TextEncoder().encode(text);
  globalThis.fetch = async () =>
    new Response(bytes, { headers: { 'Content-Type': 'application/json' } });

  const api = API.getApi(APIConfig);
  const token = { token: 'public' } as APITypes.Token;
  const passengers = [{ type: 'A' as const }];
  const query = { origin: paris, destination: lyon, outboundDate: inDays(1), passengers };
  const search = () => api.saleJourneySearch(token, query, 'fr-FR');
  assert.deepEqual((await search()).data, sent);

  return [
    {
      name: `a search answer of ${TRAINS} trains (${Math.round(bytes.length / 1000)} KB) through the API client`,
      against: 'parsing its text',
      aim: 5,
      ...(await inTurn({ ours: search, plain: () => JSON.parse(text) }, 101)),
    },
  ];
}) satisfies Case;

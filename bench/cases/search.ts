import assert from 'node:assert/strict';
import { toWire } from '../../core/src/api/keys';
import { traveller } from '../../stand-in/src/testing/traveller';
import { build, onSlowPhone, serve } from '../browser';
import type { Case } from '../measure';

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
  const address = await serve(build('bench/search'));

  const { againstParsing, againstFetching, received } = await onSlowPhone(async page => {
    await page.goto(address);
    return page.evaluate(wire => window.timeSearch(wire), text);
  });
  assert.deepEqual(received, sent);

  return [
    {
      name: `a search answer of ${TRAINS} trains (${Math.round(text.length / 1000)} KB) through the API client`,
      against: 'parsing its text',
      aim: 5,
      ...againstParsing,
    },
    // Most of the above is the browser's own reading of the body, which no client can spare.
    { name: 'the same', against: 'fetch and json() alone', aim: 2, ...againstFetching },
  ];
}) satisfies Case;

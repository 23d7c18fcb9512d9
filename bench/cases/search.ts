import assert from 'node:assert/strict';
import { toWire } from '../../core/src/api/keys';
import { build, onSlowPhone, serve } from '../browser';
import { longResponse } from '../longResponse';
import type { Case } from '../measure';

const TRAINS = 200;

export default (async () => {
  const sent = await longResponse(TRAINS);
  const text = JSON.stringify(toWire(sent));
  const address = await serve(build('bench/search'));

  const { received, ...times } = await onSlowPhone(async page => {
    await page.goto(address);
    return page.evaluate(wire => window.timeSearch(wire), text);
  });
  assert.deepEqual(received, sent);

  return [
    {
      name: `a search response of ${TRAINS} trains (${Math.round(text.length / 1000)} KB) through the API client`,
      against: 'fetch and json() alone',
      aim: 1.3,
      ...times,
    },
  ];
}) satisfies Case;

import { createDice } from '@zenta/stand-in';
import { startCore } from '#core/testing/startCore';
import { unsteady } from '#core/testing/unsteady';
import { startBuyer } from './startBuyer';

/** For a random walk: a buyer on a bad connection. A seed always gives the same walk. */
export async function startUnsteadyBuyer(seed: number) {
  const dice = createDice(seed);
  const core = startCore();
  const buyer = await startBuyer(core);
  return { core, buyer, dice, send: unsteady(core, dice).send };
}

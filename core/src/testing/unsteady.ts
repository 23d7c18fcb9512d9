import type { Dice, Fault } from '@zenta/stand-in';
import type { CompletionResult } from '#core/store/actions';
import type { startCore } from './startCore';

/** What can go wrong with a request on its way. */
export const FAULTS: Omit<Fault, 'match'>[] = [
  { play: 'delay', ms: 5000 },
  { play: 'silence' },
  { play: 'status', status: 500 },
  { play: 'statusAfter', status: 502 },
  { play: 'unauthorized' },
  { play: 'malformed' },
  { play: 'empty' },
  { play: 'cutBefore' },
  { play: 'cutAfter' },
];

/** Longer than any request may take, with the ones that find out how it ended. */
const PATIENCE_MS = 300_000;

/** A connection that plays tricks, on a phone whose app may be closed at any moment. */
export function unsteady(core: ReturnType<typeof startCore>, dice: Dice) {
  const { pass, restart, settle, standIn } = core;

  return {
    /** Undefined if the app was closed meanwhile, or if the request was dropped. */
    async send<Data>(sending: () => Promise<CompletionResult<Data>>) {
      standIn.clearFaults();
      while (dice.happens(0.4))
        standIn.play({ match: { path: '*' }, skip: dice.pick([0, 0, 1, 2]), ...dice.pick(FAULTS) });

      let result: CompletionResult<Data> | undefined;
      void sending().then(ended => (result = ended));
      await settle();
      if (!result && dice.happens(0.2)) await restart();
      else for (let ms = 0; !result && ms < PATIENCE_MS; ms += 5000) await pass(5000);

      standIn.clearFaults();
      return result;
    },
  };
}

import { useEffect } from 'react';
import { brightness } from '../../phone/device/brightness';

const FULL = 1;

// Shared by all who show a ticket: the first reads the level, the last sets it back.
let holders = 0;
let levelFound: number | undefined;
let queue = Promise.resolve();

async function adjust() {
  if (holders > 0 && levelFound === undefined) {
    levelFound = await brightness.get();
    await brightness.set(FULL);
  } else if (holders === 0 && levelFound !== undefined) {
    const level = levelFound;
    levelFound = undefined;
    await brightness.set(level);
  }
}

function countHolder(change: 1 | -1) {
  holders += change;
  // A screen that cannot be brightened still shows the ticket.
  queue = queue.then(adjust).catch(() => {});
}

/** Keeps the screen at full brightness, so that a gate can read the code on it. */
export function useFullBrightness(isWanted = true) {
  useEffect(() => {
    if (!isWanted) return;
    countHolder(1);
    return () => countHolder(-1);
  }, [isWanted]);
}

import { useEffect } from 'react';
import { brightness } from '#app/phone/device/brightness';

// Shared by all ticket views: the first raises the level, the last restores it.
let holders = 0;
let restoreLevel: (() => Promise<void>) | undefined;
let queue = Promise.resolve();

async function adjust() {
  if (holders > 0 && !restoreLevel) {
    restoreLevel = await brightness.maximise();
  } else if (holders === 0 && restoreLevel) {
    const restore = restoreLevel;
    restoreLevel = undefined;
    await restore();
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

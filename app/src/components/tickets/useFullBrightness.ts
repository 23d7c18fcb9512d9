import { useEffect } from 'react';
import { brightness } from '#app/phone/device/brightness';
import { appWindow } from '#app/phone/window/appWindow';

// Shared by all ticket views: the first raises the level, the last restores it.
let holders = 0;
let restoreLevel: (() => Promise<void>) | undefined;
let queue = Promise.resolve();

/** Another app must not stay bright, and an iPhone dims the screen by itself when it is locked. */
async function adjust() {
  const isWanted = holders > 0 && appWindow.appState() === 'active';
  if (isWanted && !restoreLevel) {
    restoreLevel = await brightness.maximise();
  } else if (!isWanted && restoreLevel) {
    const restore = restoreLevel;
    restoreLevel = undefined;
    await restore();
  }
}

// A screen that cannot be brightened still shows the ticket.
const adjustInTurn = () => void (queue = queue.then(adjust).catch(() => {}));

function countHolder(change: 1 | -1) {
  holders += change;
  adjustInTurn();
}

/** Keeps the screen at full brightness, so that a gate can read the code on it. */
export function useFullBrightness(isWanted = true) {
  useEffect(() => {
    if (!isWanted) return;
    countHolder(1);
    const stopWatching = appWindow.onAppState(adjustInTurn);
    return () => {
      stopWatching();
      countHolder(-1);
    };
  }, [isWanted]);
}

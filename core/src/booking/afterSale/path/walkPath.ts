import { isSeatMapStep, type PathStep, type PathStepKey } from './steps';

const indexOf = (path: PathStep[], key: PathStepKey) => path.findIndex(step => step.key === key);

/** An unknown key returns the first step, which leads back to the booking. */
export const stepAfter = (path: PathStep[], key: PathStepKey): PathStep | undefined =>
  path[indexOf(path, key) + 1];

export function checkpointBefore(path: PathStep[], key: PathStepKey) {
  const walked = path.slice(0, indexOf(path, key) + 1);
  const checkpoint = walked.reverse().find(step => step.isCheckpoint);
  return checkpoint?.key === key ? undefined : checkpoint;
}

export function stepAfterSeatMaps(path: PathStep[]) {
  const lastSeatMap = path.filter(isSeatMapStep).at(-1);
  return lastSeatMap ? stepAfter(path, lastSeatMap.key) : path.at(-1);
}

export const confirmsAssistance = (path: PathStep[], key: PathStepKey) =>
  key === 'confirmation' && path[indexOf(path, key) - 1]?.key === 'assistance-selection';

import { isANDROID } from '#app/design-system/platformHelpers';
import { height as windowHeight } from '#app/design-system/windowMetrics';

export const DEFAULT_HANDLER_HEIGHT = 70;
export const ANIMATION_DURATION = 450;

/** On Android the closed heading keeps a distance from the system's gestures at the lower edge. */
export const getHandlerHeight = (isOpened: boolean, height: number) =>
  isANDROID && !isOpened ? height + 30 : height;

/** It leaves the header of the screen in sight. */
export const OPEN_HEIGHT = windowHeight - (isANDROID ? 80 : 140);

const DECISIVE_DISTANCE = 100;
const DECISIVE_SPEED = 0.5;

/** Whether a released drag goes on to the other end. In px and px per ms, downwards. */
export function isDecisive({ dy, vy }: { dy: number; vy: number }, towards: 'up' | 'down') {
  const sign = towards === 'down' ? 1 : -1;
  return sign * dy > DECISIVE_DISTANCE || sign * vy > DECISIVE_SPEED;
}

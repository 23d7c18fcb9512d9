import { useIsLate } from '#app/design-system/loaders/useIsLate';

/** The store shows the device's copy of a booking after two seconds. */
const COPY_WAIT_MS = 2200;

/** True while a failed request may still be made up for by the device's copy. */
export const useIsCopyAwaited = () => !useIsLate(COPY_WAIT_MS);

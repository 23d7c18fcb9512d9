import { useEffect, useState } from 'react';

/** The store shows the device's copy of a booking after two seconds. */
const COPY_WAIT_MS = 2200;

/** True while a failed request may still be made up for by the device's copy. */
export function useIsCopyAwaited() {
  const [isAwaited, setAwaited] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setAwaited(false), COPY_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return isAwaited;
}

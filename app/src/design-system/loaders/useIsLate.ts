import { useEffect, useState } from 'react';

const PATIENCE_MS = 1000;

/** Becomes true when the component has been shown for a while. A quick response never gets there. */
export function useIsLate(patienceMs = PATIENCE_MS) {
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), patienceMs);
    return () => clearTimeout(timer);
  }, [patienceMs]);

  return isLate;
}

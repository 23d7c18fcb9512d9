import { useEffect, useState } from 'react';

const PATIENCE_MS = 1000;

/** Becomes true when the component has been shown for a while. A quick response never gets there. */
export function useIsLate() {
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return isLate;
}

import { useCallback, useEffect, useRef } from 'react';

/** For a request's callback, which may come after the traveller has left the screen. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}

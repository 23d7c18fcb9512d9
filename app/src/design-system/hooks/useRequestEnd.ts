import { useEffectOnChange } from './useEffectOnChange';
import { usePreviousValue } from './usePreviousValue';

/**
 * Runs `onEnd` when a request without a callback stops loading. A result that is already in the
 * store on mount belongs to an earlier screen, and is not reported.
 */
export function useRequestEnd(status: string | undefined, onEnd: () => void) {
  const previous = usePreviousValue(status);

  useEffectOnChange(status, () => {
    if (previous === 'loading') onEnd();
  });
}

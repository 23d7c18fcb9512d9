import { useEffect } from 'react';
import { systemBars } from '../../phone/window/systemBars';

/** `handler` answers true when it has dealt with the press. */
export function useAndroidBackHandler(handler: () => boolean) {
  useEffect(() => systemBars.onBackKey(handler), [handler]);
}

import { useEffect } from 'react';
import { systemBars } from '#app/phone/window/systemBars';

/** `handler` returns true when it has handled the press. */
export function useAndroidBackHandler(handler: () => boolean) {
  useEffect(() => systemBars.onBackKey(handler), [handler]);
}

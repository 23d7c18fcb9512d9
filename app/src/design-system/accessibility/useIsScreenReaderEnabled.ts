import { useEffect, useState } from 'react';
import { screenReader } from '#app/phone/accessibility/screenReader';

/** With `isWanted` off the system is not queried, which saves one query per row in a long list. */
export function useIsScreenReaderEnabled(isWanted = true) {
  const [isEnabled, setEnabled] = useState(false);

  useEffect(() => {
    if (!isWanted) return;
    screenReader.isEnabled().then(setEnabled, () => {});
    return screenReader.onChange(setEnabled);
  }, [isWanted]);

  return isEnabled;
}

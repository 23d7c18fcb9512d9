import { useEffect, useState } from 'react';
import { screenReader } from '../../phone/accessibility/screenReader';

/** With `isWanted` off the phone is not asked, which spares a long list a question for each row. */
export function useIsScreenReaderEnabled(isWanted = true) {
  const [isEnabled, setEnabled] = useState(false);

  useEffect(() => {
    if (!isWanted) return;
    screenReader.isEnabled().then(setEnabled, () => {});
    return screenReader.onChange(setEnabled);
  }, [isWanted]);

  return isEnabled;
}

import { useState } from 'react';

/**
 * Where in the list the entry is now that the page was opened for, since a reload of the account may
 * have moved it. -1 when it has gone.
 */
export function usePlace(list: object[], index: number) {
  const [wanted] = useState(() => JSON.stringify(list[index]));
  return list.findIndex(entry => JSON.stringify(entry) === wanted);
}

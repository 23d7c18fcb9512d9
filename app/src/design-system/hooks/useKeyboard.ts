import { useEffect, useState } from 'react';
import { systemBars } from '#app/phone/window/systemBars';

export function useKeyboard() {
  const [opened, setOpened] = useState(false);

  useEffect(
    () =>
      systemBars.onKeyboard(change => {
        if (change !== 'willShow') setOpened(change === 'shown');
      }),
    [],
  );

  return { opened };
}

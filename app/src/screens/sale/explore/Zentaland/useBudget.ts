import { useEffect, useRef, useState } from 'react';

const PAUSE_MS = 50;

/** The budget follows the slider at once. The map follows when the slider pauses. */
export function useBudget(
  maxPrice: number,
  highestPrice: number,
  onChange: (euros: number) => void,
) {
  const [chosen, setChosen] = useState<number>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function choose(euros: number) {
    setChosen(euros);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onChange(euros), PAUSE_MS);
  }

  // Until the traveller sets one there is no budget, so it also rises with the highest price.
  return [Math.min(chosen ?? maxPrice, highestPrice), choose] as const;
}

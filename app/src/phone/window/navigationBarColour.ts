import { useSyncExternalStore } from 'react';

let colour: string | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function setNavigationBarColour(next: string) {
  colour = next;
  listeners.forEach(listener => listener());
}

/** What Android shows behind its transparent navigation bar. */
export const useNavigationBarColour = () => useSyncExternalStore(subscribe, () => colour);

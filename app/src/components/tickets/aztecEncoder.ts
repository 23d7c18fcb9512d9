import { useEffect, useState } from 'react';

type AztecEncoder = typeof import('./aztecPath');

let loaded: AztecEncoder | undefined;

/** The encoder is large, so it is loaded after startup. In a browser its download can fail. */
export const loadAztecEncoder = async () => (loaded ??= await import('./aztecPath'));

const RETRY_MS = 3000;

/** Undefined until the encoder has loaded. Loading is retried while a component waits for it. */
export function useAztecEncoder() {
  const [encoder, setEncoder] = useState(loaded);

  useEffect(() => {
    if (encoder) return;
    const load = () => void loadAztecEncoder().then(setEncoder, () => {});
    load();
    const timer = setInterval(load, RETRY_MS);
    return () => clearInterval(timer);
  }, [encoder]);

  return encoder;
}

import { useEffect, useState } from 'react';

type AztecEncoder = typeof import('./aztecPath');

let loaded: AztecEncoder | undefined;

/** The encoder is large, so it comes after the start. In a browser its fetch can fail. */
export const loadAztecEncoder = async () => (loaded ??= await import('./aztecPath'));

const RETRY_MS = 3000;

/** Nothing until the encoder has come. It is asked for again as long as somebody waits for it. */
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

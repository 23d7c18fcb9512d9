import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';

/** The toolbar's options. The first value of each is the default, unless the URL sets another. */
export const SWITCHES = {
  theme: ['normal', 'contrast'],
  lang: ['fr', 'en'],
  text: ['100', '150', '200'],
} as const;

type Options = Record<keyof typeof SWITCHES | 'page', string>;

const DEFAULTS: Options = { page: '', theme: 'normal', lang: 'fr', text: '100' };

const OptionsContext = createContext({ options: DEFAULTS, set(_change: Partial<Options>) {} });

export const useOptions = () => use(OptionsContext);

/** Keeps the options in the address: `/?page=buttons&theme=contrast&lang=en&text=200`. */
export function OptionsProvider({ children }: PropsWithChildren) {
  const [options, setOptions] = useState<Options>(() => ({
    ...DEFAULTS,
    ...Object.fromEntries(new URLSearchParams(globalThis.location?.search)),
  }));

  const value = useMemo(() => {
    const set = (change: Partial<Options>) => {
      const next = { ...options, ...change };
      setOptions(next);
      globalThis.history?.replaceState(null, '', `?${new URLSearchParams(next)}`);
    };
    return { options, set };
  }, [options]);

  return <OptionsContext value={value}>{children}</OptionsContext>;
}

import type { APITypes } from '@zenta/core';
import type { Call, Words } from '../frame/operation';

type Family = APITypes.Family;

export const FAMILIES: Family[] = ['NEXT', 'PLUS', 'KELM', 'BENCH', 'WHEEL'];

const INCLUDED = {
  BAGM: ['BAGM', ['bagage à main', 'piece of hand luggage']],
  BAGC: ['BAGC', ['bagage cabine', 'piece of cabin luggage']],
  'BAG+': ['ADD_BAGPLUS_GLOB', ['bagage supplémentaire', 'piece of extra luggage']],
  'Seatmap+': ['ADD_SEATPLUS_GLOB', ['Choix de la place', 'Choice of seat']],
  'WIFI+': ['ADD_WIPLUS_GLOB', ['Wi-Fi à bord', 'Wi-Fi on board']],
  'Coupe-file+': ['ADD_DAVROPLUS_GLOB', ['Coupe-file et divertissement', 'Fast lane and films']],
} satisfies Record<string, [productCode: string, name: Words]>;

interface Description {
  name: Words;
  tagline: Words;
  seat: Words;
  included: (keyof typeof INCLUDED)[];
}

const DESCRIPTIONS: Record<Family, Description> = {
  NEXT: {
    // The app detects the essential package by this name, in every language.
    name: ['Basique', 'Basique'],
    tagline: ["L'essentiel au meilleur prix", 'The essentials at the best price'],
    seat: ['Une place assise', 'A reserved seat'],
    included: ['BAGM', 'BAGC'],
  },
  PLUS: {
    name: ['ZENTA PLUS', 'ZENTA PLUS'],
    tagline: ['Tout le confort', 'Every comfort'],
    seat: ['La place de votre choix', 'The seat of your choice'],
    included: ['BAGM', 'BAGC', 'BAG+', 'Seatmap+', 'WIFI+', 'Coupe-file+'],
  },
  KELM: {
    name: ['Train classique', 'Classic train'],
    tagline: ['Prenez le temps, payez moins', 'Take your time, pay less'],
    seat: ['Une place assise', 'A reserved seat'],
    included: ['BAGM', 'BAGC'],
  },
  BENCH: {
    name: ["Banquette d'appoint", 'Side bench'],
    tagline: ['Pour les trains très demandés', 'For trains in high demand'],
    seat: ["Une banquette d'appoint dans le couloir", 'A side bench in the corridor'],
    included: ['BAGM'],
  },
  WHEEL: {
    name: ['Fauteuil roulant', 'Wheelchair'],
    tagline: ['Voyagez dans votre fauteuil', 'Travel in your wheelchair'],
    seat: ['Un espace aménagé', 'A fitted space'],
    included: ['BAGM', 'BAGC'],
  },
};

export const familyName = ({ t }: Call, family: Family) => t(...DESCRIPTIONS[family].name);
export const familyTagline = ({ t }: Call, family: Family) => t(...DESCRIPTIONS[family].tagline);
export const familyDescription = ({ t }: Call, family: Family) => [
  `<b>${t(...DESCRIPTIONS[family].seat)}</b>`,
];

/** What each traveller gets with a package. */
export const requiredOptionsOf = ({ t }: Call, family: Family): APITypes.Option[] =>
  DESCRIPTIONS[family].included.map(optionName => {
    const [productCode, words] = INCLUDED[optionName];
    const name = t(...words);
    return { optionName, productCode, name, shortname: name, quantity: 1, price: 0 };
  });

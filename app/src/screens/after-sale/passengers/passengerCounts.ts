import { type Store, Validators } from '@zenta/core';

export const ADDABLE_KINDS = ['children', 'nbBabies', 'pets'] as const;

export type AddableKind = (typeof ADDABLE_KINDS)[number];

/** How many to add of each kind, never the new total. */
export type Additions = Record<AddableKind, number>;

/** Who is on the booking. */
export type Party = ReturnType<typeof Store.AfterSale.utils.passengerTypesAndPetsAndBabiesToPax>;

const eachKind = (countOf: (kind: AddableKind) => number): Additions => ({
  children: countOf('children'),
  nbBabies: countOf('nbBabies'),
  pets: countOf('pets'),
});

export const NOBODY = eachKind(() => 0);

export const totalsOf = (party: Party, additions: Additions) =>
  eachKind(kind => (party[kind] ?? 0) + additions[kind]);

/** How many a party lacks to reach the totals. */
export const missingFrom = (party: Party, totals: Additions) =>
  eachKind(kind => Math.max(0, totals[kind] - (party[kind] ?? 0)));

/** The rules that the whole party would break, by field. */
export const errorsWith = (party: Party, additions: Additions) =>
  Validators.journeySearchPAX.validate({ ...party, ...totalsOf(party, additions) });

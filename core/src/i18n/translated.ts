/**
 * The shape of a group of French texts, with any strings as values. Another language must have the
 * same keys and list lengths.
 */
export type Translated<French> = French extends string
  ? string
  : French extends undefined
    ? string | undefined
    : French extends number
      ? number
      : French extends boolean
        ? boolean
        : { readonly [Name in keyof French]: Translated<French[Name]> };

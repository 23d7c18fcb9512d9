/**
 * The shape of a French group with its wording left open: what another language must provide,
 * key for key and with lists of the same length.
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

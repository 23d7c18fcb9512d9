export type SplitPrice = { integral: string; fractional: string };

/** The euros and the cents of an amount, which a coupon writes in two sizes. */
export function calculatePrice(value?: number | null): SplitPrice | null {
  if (typeof value !== 'number' || Number.isNaN(value)) return null;

  const [integral = '', fractional = ''] = value.toFixed(2).split('.');
  return { integral, fractional };
}

/** Moves the decimal point in the written number: 1.005 * 100 would give 100.49999999999999. */
const shift = (value: number, places: number) => {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** To the cent, halves going up. A price that is unknown stays so. */
export const roundPrice = <Price extends number | undefined>(price: Price) =>
  (Number.isFinite(price) ? shift(Math.round(shift(Number(price), 2)), -2) : price) as Price;

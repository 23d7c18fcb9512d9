/** Moves the decimal point in the written number: 1.005 * 100 would give 100.49999999999999. */
const shift = (value: number, places: number) => {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** To the cent, halves going up. */
export const roundPrice = (price: number) =>
  Number.isFinite(price) ? shift(Math.round(shift(price, 2)), -2) : Math.round(price);

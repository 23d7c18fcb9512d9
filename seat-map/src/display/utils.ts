/** "12A" becomes "12 , A", which a screen reader spells out. */
export const getA11ySeatNumber = (seatNumber?: string) =>
  seatNumber?.match(/\d+|[a-z]/gi)?.join(' , ');

export const utils = { getA11ySeatNumber };

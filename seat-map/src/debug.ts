/** For faults in the data that the map can live with. Release builds stay silent. */
export function warn(message: string) {
  if (__DEV__) console.warn(message);
}

export const warnOfMissingLegends = (what: string) =>
  warn(
    `${what} can't be computed, perhaps \`seat_passengers\` value of getSeatMap response is undefined or incomplete`,
  );

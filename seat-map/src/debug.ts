/** For data errors that the map can tolerate. Release builds log nothing. */
export function warn(message: string) {
  if (__DEV__) console.warn(message);
}

export const warnOfMissingLegends = (what: string) =>
  warn(
    `${what} can't be computed, perhaps \`seat_passengers\` value of getSeatMap response is undefined or incomplete`,
  );

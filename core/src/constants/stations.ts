/** In metres: a station within it counts as nearby. */
export const NEARBY_STATIONS_MINIMUM_DISTANCE = 50_000;

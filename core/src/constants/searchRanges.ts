/** Days by which "earlier" and "later" move a search. */
export const JOURNEY_SEARCH_DAY_RANGE = 5;

/** Days before and after a searched date whose best prices are shown. */
export const DEFAULT_BEST_PRICES_DAYS_AMPLITUDE = 2;

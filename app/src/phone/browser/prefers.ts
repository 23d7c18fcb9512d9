/** The visitor's system preferences. Unit tests have no page, so they have none. */
export const prefers = (preference: string) =>
  !!window.matchMedia?.(`(prefers-${preference})`).matches;

/** What the page's visitor has asked of the system. Unit tests have no page, and ask nothing. */
export const prefers = (preference: string) =>
  !!window.matchMedia?.(`(prefers-${preference})`).matches;

type Crumb = { category?: string };

// The SDK adds its own breadcrumbs for requests, console lines, links and touches. The tickets URL
// holds an e-mail and the refund URL a token, so only breadcrumbs known to be harmless are kept.
const HARMLESS_CATEGORIES = ['route changed', 'redux.action', 'app.lifecycle'];

export const isHarmless = ({ category = '' }: Crumb) => HARMLESS_CATEGORIES.includes(category);

/** A report also includes the native side's breadcrumbs, which pass no other filter. */
export const scrubbed = <Report extends { breadcrumbs?: Crumb[]; request?: unknown }>(
  report: Report,
): Report => ({
  ...report,
  breadcrumbs: report.breadcrumbs?.filter(isHarmless),
  request: undefined,
});

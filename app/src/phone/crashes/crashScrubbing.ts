type Crumb = { category?: string };

// The SDK adds crumbs of its own for requests, console lines, links and touches. The address of the
// tickets holds an e-mail and that of a refund a token, so only crumbs known to be harmless stay.
const HARMLESS_CATEGORIES = ['route changed', 'redux.action', 'app.lifecycle'];

export const isHarmless = ({ category = '' }: Crumb) => HARMLESS_CATEGORIES.includes(category);

/** A report also takes in the crumbs of the native side, which pass no other filter. */
export const scrubbed = <Report extends { breadcrumbs?: Crumb[]; request?: unknown }>(
  report: Report,
): Report => ({
  ...report,
  breadcrumbs: report.breadcrumbs?.filter(isHarmless),
  request: undefined,
});

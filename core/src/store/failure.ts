/**
 * A failure that a worker expects: a refusal, a lost response, a request that comes too early.
 * Whatever else a worker throws is a bug, and goes to crash reporting.
 */
export class RequestFailure extends Error {}

/** The text for a slice or a screen. A bug's own message is of no use to either. */
export const messageOf = (failure: unknown) =>
  failure instanceof RequestFailure ? failure.message : 'unknown';

let lastOutcome: string | undefined;

/** Called when a request that a page has sent ends. */
export const noteOutcome = (failure?: Error) => void (lastOutcome = failure?.message);

/** For a page that shows a failure and does not know its cause. */
export const isServerAtFault = () => lastOutcome === 'SERVER_ERROR';

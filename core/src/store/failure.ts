import { causeOfText, causeWithoutToken, type Cause, type Fate } from '#core/api/response';

/** Nobody has seen a response. */
export const LOST: Fate = { cause: 'connection', mayBeDone: true };

const NEVER_SENT: Fate = { cause: 'rules', mayBeDone: false };

/**
 * A failure that a worker expects: a refusal, a lost response, a request that comes too early.
 * Whatever else a worker throws is a bug, and goes to crash reporting.
 */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly fate = NEVER_SENT,
  ) {
    super(message);
  }
}

/** For a request that could not be sent for want of a token. */
export const withoutToken = (message: string, cause: Cause = 'session') =>
  new RequestFailure(message, { cause: causeWithoutToken(cause), mayBeDone: false });

/** For the failure of another worker, which a result action has told as a text. */
export const retold = (message: string) =>
  new RequestFailure(message, { cause: causeOfText(message), mayBeDone: true });

/** The text for a slice or a screen. A bug's own message is of no use to either. */
export const messageOf = (failure: unknown) =>
  failure instanceof RequestFailure ? failure.message : 'unknown';

/** A worker with a bug may have sent its request. */
export const fateOfFailure = (failure: unknown) =>
  failure instanceof RequestFailure ? failure.fate : LOST;

import type { CommonTypes } from '@zenta/core';

// Longer than a token and a request together take to time out.
const PATIENCE_MS = 65_000;

/** Resolves with undefined if `work` never settles, so that no button stays busy. */
export function unlessSilent<Value>(work: Promise<Value>) {
  return new Promise<Value | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** The result of a request. One that the store drops never calls back, and counts as cancelled. */
export async function resultOf<Data>(
  send: (onComplete: CommonTypes.OnComplete<Data>) => void,
): Promise<CommonTypes.CompletionResult<Data>> {
  return (await unlessSilent(new Promise(send))) ?? { cancelled: true };
}

export const hasFailed = ({ error, cancelled }: CommonTypes.CompletionResult) =>
  !!error || cancelled;

/** What a failed request failed of. Of a dropped one, no response has come. */
export const causeOf = ({ error }: CommonTypes.CompletionResult) =>
  error?.content.fate.cause ?? 'connection';

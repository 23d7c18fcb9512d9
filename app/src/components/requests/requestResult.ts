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

export const hasFailed = ({ error, cancelled }: CommonTypes.CompletionResult) =>
  !!error || cancelled;

/** Why a request failed. To a dropped one, no response has come. */
export const causeOf = ({ error }: CommonTypes.CompletionResult) =>
  error?.content.fate.cause ?? 'connection';

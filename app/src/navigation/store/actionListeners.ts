import type { Action, Middleware } from '@reduxjs/toolkit';

const listeners = new Set<(action: Action) => void>();

/** For state that lasts only from one action to the next, and so is never rendered. */
export function onAction(listener: (action: Action) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const tellListeners: Middleware = () => next => action => {
  const result = next(action);
  for (const listener of listeners) listener(action as Action);
  return result;
};

import { createAction, type Reducer } from '@reduxjs/toolkit';
import { now } from '#core/utils/time/clock';

/** The app has returned to the foreground. */
export const resumed = createAction('app/resumed');

/** Makes every component read its selectors again on a return, so that no old day or hour stays. */
export const resumable =
  <State extends object, Preloaded>(reducer: Reducer<State, never, Preloaded>) =>
  (before: State | Preloaded | undefined, action: { type: string }): State => {
    const state = reducer(before, action as never);
    return resumed.match(action) ? { ...state } : state;
  };

/** An input for each memoised selector that reads the clock: a result holds for a minute at most. */
export const minuteSelector = () => Math.floor(now().getTime() / 60_000);

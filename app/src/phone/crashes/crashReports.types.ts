import type { Action, StoreEnhancer } from '@reduxjs/toolkit';

type CrashScope = { setTag(name: string, value: string | undefined): void };

export type CrashEnhancerOptions<State> = {
  /** The part of an action that is kept as a breadcrumb. */
  actionTransformer(action: Action): Action;
  /** Runs after every action. */
  scopeFromState(scope: CrashScope, state: State): void;
  /** The part of the state that is attached to a report; null for none. */
  stateTransformer(state: State): object | null;
};

type RouteBreadcrumb = {
  type: 'navigation';
  category: 'route changed';
  data: { from?: string; to: string };
};

/** None of these calls throws. */
export type CrashReports = CrashScope & {
  start(options: { dsn: string; environment: string; normalizeDepth: 10; release: string }): void;
  storeEnhancer<State>(options: CrashEnhancerOptions<State>): StoreEnhancer;
  addBreadcrumb(crumb: RouteBreadcrumb): void;
  setContext(name: 'pkPassesResponse', summary: Record<string, unknown>): void;
  captureException(error: Error): void;
};

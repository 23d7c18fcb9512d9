import type { Action, StoreEnhancer } from '@reduxjs/toolkit';
import { phone, recorded } from '#app/phone/browser/phone';
import { fireAndForget } from '#app/phone/fireAndForget';
import type { CrashEnhancerOptions, CrashReports } from './crashReports.types';

const KEPT_ACTIONS = 100;

const tags: Record<string, string | undefined> = {};
const actions: Action[] = [];
let attachedState = (): object | null => null;

export const crashReports: CrashReports = {
  start: recorded('crashReports', 'start'),
  storeEnhancer,
  addBreadcrumb: recorded('crashReports', 'addBreadcrumb'),
  setContext: recorded('crashReports', 'setContext'),

  setTag(name, value) {
    tags[name] = value;
    phone.record('crashReports', 'setTag', name, value);
  },

  captureException: error =>
    fireAndForget(() => {
      console.error(error);
      const scope = { tags: { ...tags }, actions: [...actions], state: attachedState() };
      phone.record('crashReports', 'captureException', error, scope);
    }, 'Crash reporting failed'),
};

/**
 * Actions and their tags are logged with the next report: one call each would flood the call log.
 */
function storeEnhancer<State>(options: CrashEnhancerOptions<State>): StoreEnhancer {
  const scope = { setTag: (name: string, value?: string) => void (tags[name] = value) };

  const note = (action: Action, state: State) => {
    actions.push(options.actionTransformer(action));
    if (actions.length > KEPT_ACTIONS) actions.shift();
    attachedState = () => options.stateTransformer(state);
    options.scopeFromState(scope, state);
  };

  return createStore => (reducer, preloaded) =>
    createStore((before, action) => {
      const after = reducer(before, action);
      // An enhancer's type does not include the type of the state.
      fireAndForget(() => note(action, after as unknown as State), 'Crash reporting failed');
      return after;
    }, preloaded);
}

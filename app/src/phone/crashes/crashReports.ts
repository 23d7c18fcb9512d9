import * as Sentry from '@sentry/react-native';
import { fireAndForget } from '#app/phone/fireAndForget';
import type { CrashReports } from './crashReports.types';
import { isHarmless, scrubbed } from './crashScrubbing';

const quietly = (call: () => unknown) => fireAndForget(call, 'Crash reporting failed');

// Handed on to the native SDKs, which send the reports of native crashes by themselves.
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

export const crashReports: CrashReports = {
  start: options =>
    quietly(() =>
      Sentry.init({
        ...options,
        ...NATIVE_OPTIONS,
        sendDefaultPii: false,
        beforeBreadcrumb: crumb => (isHarmless(crumb) ? crumb : null),
        beforeSend: scrubbed,
      }),
    ),

  storeEnhancer: ({ actionTransformer, scopeFromState, stateTransformer }) =>
    Sentry.createReduxEnhancer({
      actionTransformer,
      stateTransformer,
      configureScopeWithState: (scope, state) => quietly(() => scopeFromState(scope, state)),
    }),

  addBreadcrumb: crumb => quietly(() => Sentry.addBreadcrumb(crumb)),
  setTag: (name, value) => quietly(() => Sentry.setTag(name, value)),
  setContext: (name, summary) => quietly(() => Sentry.setContext(name, summary)),
  captureException: error => quietly(() => Sentry.captureException(error)),
};

import { configureStore } from '@reduxjs/toolkit';
import { fireAndForget } from '#app/phone/fireAndForget';
import { callsOf } from '#app/phone/testing';
import { crashReports } from './crashReports';
import { scrubbed } from './crashScrubbing';

const warn = jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();
beforeEach(() => warn.mockClear());

it('keeps addresses and console lines out of a report', () => {
  const route = { category: 'route changed', data: { to: 'Tickets' } };
  const report = scrubbed({
    request: { url: '/Sale/ABC123/ana@example.org/getTickets' },
    breadcrumbs: [
      { category: 'xhr', data: { url: '/refund?token=secret' } },
      { category: 'console', message: 'secret' },
      { message: 'secret, from the native side' },
      route,
    ],
  });

  expect(report).toEqual({ breadcrumbs: [route] });
});

it('reports the transformed actions and state, and survives a transformer that throws', () => {
  type State = { token?: string; count: number };
  const enhancer = crashReports.storeEnhancer<State>({
    actionTransformer: ({ type }) => ({ type }),
    stateTransformer: ({ count }) => ({ count }),
    scopeFromState(scope, { count }) {
      if (count === 1) throw new Error('Broken');
      scope.setTag('count', `${count}`);
    },
  });
  const store = configureStore({
    reducer: (state: State = { count: 0 }, { type }) =>
      type === 'login' ? { token: 'secret', count: state.count + 1 } : state,
    enhancers: defaults => defaults().concat(enhancer),
  });

  store.dispatch({ type: 'login', payload: 'secret' });
  store.dispatch({ type: 'login', payload: 'secret' });
  crashReports.captureException(new Error('Wallet'));

  const [report] = callsOf('crashReports', 'captureException');
  expect(report?.[1]).toMatchObject({ tags: { count: '2' }, state: { count: 2 } });
  expect(JSON.stringify(report)).not.toContain('secret');
});

it.each([
  ['throws', () => JSON.parse('{')],
  ['rejects', () => Promise.reject(new Error('Offline'))],
])('logs a warning for a call that %s', async (_, call) => {
  fireAndForget(call, 'Not sent');
  await Promise.resolve();

  expect(warn).toHaveBeenCalledWith('Not sent', expect.anything());
});

import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { takeLatest, takeLeading } from 'redux-saga/effects';
import { asPayload, createActionWithCallback } from './actions';
import { RequestFailure } from './failure';
import { call, sagaWithCallback } from './saga';

const ask = createActionWithCallback<string>()('test/ask', asPayload<() => Promise<string>>);
const settle = () => new Promise(resolve => setImmediate(resolve));

function watching(watcher: typeof takeLatest, reportBug = jest.fn()) {
  const workers = createSagaMiddleware({ context: { reportBug } });
  const { dispatch } = configureStore({
    reducer: () => null,
    middleware: standard => standard({ serializableCheck: false }).concat(workers),
  });
  workers.run(function* () {
    yield watcher(
      ask.type,
      sagaWithCallback(({ payload }: ReturnType<typeof ask>) => call(payload)),
    );
  });
  return dispatch;
}

it("stores the callback beside the request's own metadata", () => {
  const check = createActionWithCallback()('test/check', (platform: string) => ({
    meta: { platform },
  }));
  const onComplete = jest.fn();

  expect(check('ios', onComplete).meta).toEqual({ platform: 'ios', onComplete });
  expect(createActionWithCallback()('test/bare')()).toEqual({ type: 'test/bare' });
});

it.each([
  ['the newest', takeLatest, 'second'],
  ['the first', takeLeading, 'first'],
])('calls back once when %s request wins', async (_, watcher, data) => {
  const dispatch = watching(watcher);
  const onComplete = jest.fn();

  dispatch(ask(async () => 'first', onComplete));
  dispatch(ask(async () => 'second', onComplete));
  await settle();

  expect(onComplete.mock.calls).toEqual([[{ data, cancelled: false }]]);
});

it('goes on watching after a worker has failed and its callback has thrown', async () => {
  const reportBug = jest.fn();
  const dispatch = watching(takeLatest, reportBug);
  const failure = new RequestFailure('SERVER_ERROR');
  const onComplete = jest.fn().mockImplementationOnce(() => {
    throw new Error('a broken screen');
  });

  dispatch(ask(() => Promise.reject(failure), onComplete));
  await settle();
  dispatch(ask(async () => 'fine', onComplete));
  await settle();

  expect(onComplete.mock.calls).toEqual([
    [{ error: { content: failure }, cancelled: false }],
    [{ data: 'fine', cancelled: false }],
  ]);
  expect(reportBug.mock.calls).toEqual([[new Error('a broken screen')]]);
});

const typeError = Object.assign(new TypeError('x is undefined'), { card: '4111' });

it.each([
  ['an error', typeError, { name: 'TypeError', message: 'x is undefined', stack: typeError.stack }],
  ['a record', { card: '4111' }, { message: 'A worker threw a value of type object' }],
])('reports %s that no worker expects without its data, and calls back', async (_, bug, report) => {
  const reportBug = jest.fn();
  const onComplete = jest.fn();

  watching(takeLatest, reportBug)(ask(() => Promise.reject(bug), onComplete));
  await settle();

  expect(reportBug).toHaveBeenCalledTimes(1);
  expect(reportBug.mock.calls[0][0]).toMatchObject(report);
  expect(reportBug.mock.calls[0][0]).not.toHaveProperty('card');
  expect(onComplete.mock.calls).toEqual([
    [{ error: { content: new Error('unknown') }, cancelled: false }],
  ]);
});

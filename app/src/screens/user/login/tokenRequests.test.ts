import { createTokenRequests } from './tokenRequests';

beforeEach(() => jest.useFakeTimers());

it("settles each request once, and an older one's timeout does not fail the next", () => {
  const requests = createTokenRequests();
  const [first, second] = [jest.fn(), jest.fn()];

  requests.resolve('unasked');
  requests.add(first);
  jest.advanceTimersByTime(6000);
  requests.add(second);
  jest.advanceTimersByTime(4000);
  requests.resolve('token');
  requests.resolve('late');
  jest.runAllTimers();

  expect(first.mock.calls).toEqual([[{ success: false }]]);
  expect(second.mock.calls).toEqual([[{ success: true, token: 'token' }]]);
});

it('calls nothing back once its screen has unmounted', () => {
  const requests = createTokenRequests();
  const callback = jest.fn();

  requests.add(callback);
  requests.abandon();
  requests.resolve('token');
  jest.runAllTimers();

  expect(callback).not.toHaveBeenCalled();
});

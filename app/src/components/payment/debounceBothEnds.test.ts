import { debounceBothEnds } from './debounceBothEnds';

it('runs the first task of a burst at once, the last one after the wait, and no other', () => {
  jest.useFakeTimers();
  const { schedule, cancel } = debounceBothEnds(2000);
  const ran: string[] = [];
  const report = (name: string, thenMs: number) => {
    schedule(() => ran.push(name));
    jest.advanceTimersByTime(thenMs);
  };

  report('first', 1500);
  report('replaced', 1500);
  report('last', 1999);
  expect(ran).toEqual(['first']);

  jest.advanceTimersByTime(1);
  report('alone', 2000);
  report('after a pause', 0);
  report('cancelled', 0);
  cancel();
  jest.runAllTimers();
  expect(ran).toEqual(['first', 'last', 'alone', 'after a pause']);
});

const DAY_S = 86_400;
// The counter has two digits for the days.
const WINDOW_S = 100 * DAY_S - 1;

const secondOf = (date: { valueOf(): number }) => Math.floor(date.valueOf() / 1000);

/** What a countdown shows: nothing yet, the time that is left, or that it is over. */
export function timeLeft(now: Date, endDate?: { valueOf(): number }) {
  const left = endDate ? secondOf(endDate) - secondOf(now) : Number.NaN;
  if (Number.isNaN(left) || left > WINDOW_S) return undefined;
  if (left <= 0) return 'completed';

  return {
    days: Math.floor(left / DAY_S),
    hours: Math.floor(left / 3600) % 24,
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  };
}

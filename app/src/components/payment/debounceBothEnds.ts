/**
 * A task that comes after a pause runs at once. One that follows another within `waitMs`
 * replaces whatever is waiting, and runs `waitMs` later.
 */
export function debounceBothEnds(waitMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  function schedule(task: () => void) {
    const isQuiet = timer === undefined;
    cancel();
    timer = setTimeout(() => {
      timer = undefined;
      if (!isQuiet) task();
    }, waitMs);
    if (isQuiet) task();
  }

  return { schedule, cancel };
}

// An endless animation may never leave the thread idle.
const LONGEST_WAIT_MS = 500;

export function afterInteractions(task: () => void) {
  // Safari has no idle callback.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(() => task(), { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(request);
}

type TokenResult = { success: true; token: string } | { success: false };
export type OnToken = (result: TokenResult) => void;

const TIMEOUT_MS = 10_000;

/** A token goes to the newest request. Each request calls back once, at the latest on timeout. */
export function createTokenRequests() {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let pending: OnToken | undefined;

  return {
    add(callback: OnToken) {
      const timer = setTimeout(() => settle({ success: false }), TIMEOUT_MS);
      const settle: OnToken = result => {
        clearTimeout(timer);
        timers.delete(timer);
        if (pending === settle) pending = undefined;
        callback(result);
      };
      timers.add(timer);
      pending = settle;
    },

    resolve: (token: string) => pending?.(token ? { success: true, token } : { success: false }),

    abandon() {
      timers.forEach(clearTimeout);
      pending = undefined;
    },
  };
}

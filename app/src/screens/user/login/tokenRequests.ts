type TokenAnswer = { success: true; token: string } | { success: false };
export type OnToken = (answer: TokenAnswer) => void;

const TIMEOUT_MS = 10_000;

/** A token answers the newest request. Each request is answered once, at worst by its own timeout. */
export function createTokenRequests() {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let pending: OnToken | undefined;

  return {
    add(callback: OnToken) {
      const timer = setTimeout(() => settle({ success: false }), TIMEOUT_MS);
      const settle: OnToken = answer => {
        clearTimeout(timer);
        timers.delete(timer);
        if (pending === settle) pending = undefined;
        callback(answer);
      };
      timers.add(timer);
      pending = settle;
    },

    answer: (token: string) => pending?.(token ? { success: true, token } : { success: false }),

    abandon() {
      timers.forEach(clearTimeout);
      pending = undefined;
    },
  };
}

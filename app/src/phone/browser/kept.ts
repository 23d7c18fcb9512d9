/** A value that the page keeps over a reload. A browser that forbids storage simply forgets it. */
export const kept = <Value>(key: string) => ({
  read(): Value | undefined {
    try {
      return JSON.parse(localStorage.getItem(key) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  },
  write(value: Value) {
    try {
      localStorage.setItem(key, JSON.stringify(value));
    } catch (error) {
      console.warn(`The page could not keep "${key}"`, error);
    }
  },
});

/** A value that survives a reload. In a browser that forbids storage it is simply lost. */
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

/** Makes a call that nobody waits for. Whether it throws or rejects, only a warning comes of it. */
export function fireAndForget(call: () => unknown, warning: string) {
  const warn = (error: unknown) => console.warn(warning, error);
  try {
    Promise.resolve(call()).catch(warn);
  } catch (error) {
    warn(error);
  }
}

/** Makes a call that nobody awaits. If it throws or rejects, only a warning is logged. */
export function fireAndForget(call: () => unknown, warning: string) {
  const warn = (error: unknown) => console.warn(warning, error);
  try {
    Promise.resolve(call()).catch(warn);
  } catch (error) {
    warn(error);
  }
}

/** The one clock. Tests set it with their fake timers. */
export const now = () => new Date();

/** The only source of the current time. Tests set it with fake timers. */
export const now = () => new Date();

const HARMLESS = [
  // Route parameters hold callbacks, and the navigation state is never persisted.
  'Non-serializable values were found in the navigation state',
  // Each is reached through the hook of its own navigator.
  'Found screens with the same name nested inside one another',
];

/** The navigation library logs them in development only. `LogBox` cannot hide them in a browser. */
export function hideHarmlessWarnings() {
  const { warn } = console;
  console.warn = (...args) => {
    if (!HARMLESS.some(start => String(args[0]).startsWith(start))) warn(...args);
  };
}

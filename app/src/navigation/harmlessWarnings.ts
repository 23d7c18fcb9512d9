const HARMLESS = [
  // Callbacks travel in route parameters, and the navigation's state is never stored.
  'Non-serializable values were found in the navigation state',
  // Each is reached through the hook of its own navigator.
  'Found screens with the same name nested inside one another',
];

/** The navigation library gives them in development only. `LogBox` cannot hide them in a browser. */
export function hideHarmlessWarnings() {
  const { warn } = console;
  console.warn = (...args) => {
    if (!HARMLESS.some(start => String(args[0]).startsWith(start))) warn(...args);
  };
}

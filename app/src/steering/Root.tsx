// The phone bundles do not include the steering code.
export { App as Root } from '#app/navigation/App';

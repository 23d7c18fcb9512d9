// A phone's bundle holds nothing of the steering.
export { App as Root } from '../navigation/App';

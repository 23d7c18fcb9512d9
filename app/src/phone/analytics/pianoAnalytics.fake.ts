export { pianoAnalytics } from './pianoAnalytics.web';

export { firebaseAnalytics } from './firebaseAnalytics.web';

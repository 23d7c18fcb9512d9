import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import type { FirebaseAnalytics } from './firebaseAnalytics.types';

export const firebaseAnalytics: FirebaseAnalytics = {
  setCollection: async on => setAnalyticsCollectionEnabled(getAnalytics(), on),
  setUserProperty: async (name, value) => setUserProperty(getAnalytics(), name, value),
  setUserId: async id => setUserId(getAnalytics(), id),
  logEvent: async (name, parameters) => logEvent(getAnalytics(), name, parameters),
};

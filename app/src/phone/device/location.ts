import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { type Location, POSITION_TIMEOUT } from './location.types';

export const location: Location = {
  // Awaited on iOS too: this module refuses a position while the permission prompt is open.
  requestPermission: async () => (await requestForegroundPermissionsAsync()).granted,

  async position({ timeout, highAccuracy }) {
    // On Android it asks the traveller to switch the location on, for which the time does not count.
    await enableNetworkProviderAsync();

    return new Promise((resolve, reject) => {
      // The module has no time-out of its own.
      const timer = setTimeout(() => reject({ code: POSITION_TIMEOUT }), timeout);

      getCurrentPositionAsync({ accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced })
        .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }), reject)
        .finally(() => clearTimeout(timer));
    });
  },
};

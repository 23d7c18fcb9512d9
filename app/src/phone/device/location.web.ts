import { phone } from '#app/phone/browser/phone';
import { type Location, POSITION_TIMEOUT } from './location.types';

const PERMISSION_DENIED = 1;

// Brest has no station within reach.
const CITIES = {
  Paris: { latitude: 48.8738, longitude: 2.295 },
  Lyon: { latitude: 45.7623, longitude: 4.8226 },
  Brest: { latitude: 48.3904, longitude: -4.4861 },
};

export const location: Location = {
  async requestPermission() {
    phone.record('location', 'requestPermission');
    return phone.settings.location !== 'refused';
  },

  position(options) {
    phone.record('location', 'position', options);
    const setting = phone.settings.location;
    if (setting === 'refused') return Promise.reject({ code: PERMISSION_DENIED });
    if (setting === 'timeout') return Promise.reject({ code: POSITION_TIMEOUT });
    return Promise.resolve(CITIES[setting]);
  },
};

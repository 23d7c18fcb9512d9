import development from '../settings.json';

/** Development values, overridden by the JSON text in EXPO_PUBLIC_SETTINGS when the app is built. */
export const settings: typeof development = {
  ...development,
  ...JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}'),
};

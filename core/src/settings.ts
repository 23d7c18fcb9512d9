import development from '../settings.json';

type Settings = typeof development;

const SOURCE = 'EXPO_PUBLIC_SETTINGS';
const listed = 'core/settings.json lists them all';

function parse(text: string): Partial<Settings> {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error(
      `${SOURCE} must hold settings as JSON text, and ${text ? 'does not' : 'is empty'}`,
    );
  }
}

const given = parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');

/** Development values, overridden by the JSON text in EXPO_PUBLIC_SETTINGS when the app is built. */
export const settings: Settings = { ...development, ...given };

// The builds read this file too, so a mistake stops them.
refuse(
  'has unknown names',
  Object.keys(given).filter(name => !(name in development)),
);
if (settings.ENV === 'production')
  refuse(
    'lacks names that a production build needs',
    Object.keys(development).filter(name => !given[name as keyof Settings]),
  );

function refuse(fault: string, names: string[]) {
  if (names.length > 0) throw new Error(`${SOURCE} ${fault} (${listed}): ${names.join(', ')}`);
}

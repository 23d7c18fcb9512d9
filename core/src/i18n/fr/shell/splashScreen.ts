/**
 * Splits the slogan in two pieces with no space between them, so the display must separate them.
 */
export const splashScreen = {
  label: ['Prenez le train,', "on s'occupe du reste"],
} as const;

import type { DisplayValues } from '#core/api/records';

/** Whether the contact form asks for a field. */
export type DisplayRule = 'mandatory' | 'optional' | 'disabled';
export type DisplayRules = Partial<Record<keyof DisplayValues, DisplayRule>>;

const DISPLAY_RULES = new Map<unknown, DisplayRule>([
  [1, 'mandatory'],
  [2, 'optional'],
  [3, 'disabled'],
]);

const sanitizeDisplayValue = (code: unknown) => DISPLAY_RULES.get(code);

export const sanitizeDisplayValues = (codes: object): DisplayRules =>
  Object.fromEntries(
    Object.entries(codes).map(([field, code]) => [field, sanitizeDisplayValue(code)]),
  );
